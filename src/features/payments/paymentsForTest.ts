import { act, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp } from '@/app/appForTest';
import { press } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { memberOf } from '../../../sandbox/members/accounts';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { booksToChange } from '../../../sandbox/payments/books';

/** Presses the last element with this text, such as a button in a dialog. */
export const pressLast = async (text: string | RegExp) => press((await screen.findAllByText(text)).at(-1));

/** The sandbox's records of this member's plans. */
export function booksOf(userId: string) {
  const member = memberOf(userId);
  return member ? booksToChange({ member, memory: memoryOf(member) }) : [];
}

/** The amounts that the plan has taken since the test started. */
export const taken = (userId: string) =>
  booksOf(userId).flatMap(({ payments }) =>
    payments.flatMap(({ idempotencyKey, amountPaid }) => (idempotencyKey ? amountPaid : [])),
  );

/** Members with several plans open the one at this position. */
export async function enterHome(member: string, place = 0) {
  forgetAll();
  const { store } = await openApp();
  await enter(store, member);
  if (NavigationService.getRouteName() === 'interstitial')
    await act(async () => {
      store.dispatch(login.actions.changeSelectedContract(place));
      await store.dispatch(settings.actions.initSession());
      NavigationService.replace('home');
    });
  await waitFor(() => expect(NavigationService.getRouteName()).toMatch(/home|pendingEmailVerification/));
  return store;
}

export async function open(member: string, place?: number) {
  const store = await enterHome(member, place);
  await act(() => NavigationService.navigate('Payments'));
  return store;
}
