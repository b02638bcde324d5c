/*
 * Helpers for the profile tests: they press labelled controls, look up a member's data on the
 * sandbox side, and drive the contact page and the address form through the screen. `openContacts`
 * signs in by itself, while `writeAddress` expects an address form to be open already. The sandbox
 * is read directly, so a test can compare what the page says with what was stored.
 */
import { act, screen } from '@testing-library/react-native';
import { fill, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { accountOf } from '../../../sandbox/account/books';
import { memberOf } from '../../../sandbox/members/accounts';
import { postOf } from '../../../sandbox/post/post';

export const pressLabel = async (label: string) => press(await screen.findByLabelText(label));

/** The plan's data about a member, and what it has sent them. */
export function person(userId: string) {
  const member = memberOf(userId);
  if (!member) throw new Error(`Nobody is called ${userId}`);
  // The book is looked up once, but `contact`, `post` and `codes` search again at each call, so a
  // `person` made before a press can show its effect afterwards.
  const book = accountOf(member);
  return {
    book,
    contact: (kind: string) => book.contacts.find(({ type }) => type === kind),
    post: () => postOf(member),
    codes: () => postOf(member).filter(({ title }) => /code/.test(title)),
  };
}

export async function openContacts(member: string) {
  const app = await signIn(member);
  const data = { key: 'contactInformation' };
  await act(() => NavigationService.navigate('myAccount', { screen: 'myAccountDetailPages', data }));
  await shown('Email');
  return app;
}

/** Fills in the open form for an address, up to its last button. */
export async function writeAddress() {
  await fill('Street address', '14 harbor st');
  await fill('City', 'linden');
  await fill('ZIP code', '90012');
  await pressText('Check address');
  await press(await screen.findByRole('radio', { name: /14 Harbor Street/ }));
  await pressText('Use this address');
  await press(await screen.findByRole('checkbox'));
}
