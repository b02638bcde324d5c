/*
 * Tests the pages for dependents and data sharing in the account, opened directly by category key
 * rather than through the menu. Invitations are checked against the sandbox's post as well as the
 * screen, so a success message alone isn't enough. The sharing test follows one app from a refused
 * request to the ended list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { memberOf } from '../../../sandbox/members/accounts';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { postOf } from '../../../sandbox/post/post';

beforeEach(behaveWell);

/**
 * Sign-in must finish before navigation, because the page reads its rights from the member's
 * configuration.
 */
async function open(member: string, key: string) {
  await signIn(member);
  await act(() => NavigationService.navigate('myAccount', { screen: 'myAccountDetailPages', data: { key } }));
}
/**
 * Returns the recipients of the member's sandbox post, or an empty list for an unknown user.
 */
const sentTo = (userId: string) => {
  const member = memberOf(userId);
  return member ? postOf(member).map(({ to }) => to) : [];
};

test('an adult is invited by a real address, once, and again only by another press', async () => {
  await open('ivo', 'dependents');
  const email = await screen.findByLabelText(/Jana’s email/);
  await fireEvent.changeText(email, 'jana at home');
  await pressText('Send invitation');
  // The malformed address `jana at home` must not produce any post, even though the button was
  // pressed.
  expect(sentTo('ivo')).toEqual([]);
  await fireEvent.changeText(email, 'jana@example.com');
  await pressText('Send invitation');
  await shown('The invitation is on its way to Jana.');
  expect(sentTo('ivo')).toEqual(['jana@example.com']);
  await pressText('Send again to jana@example.com');
  await shown('The invitation is on its way to Jana.');
  // The count goes from one to two, which shows that the second press sent exactly one more
  // message.
  expect(sentTo('ivo')).toHaveLength(2);
});

test('children can’t be invited, and who has an account needs no invitation', async () => {
  await open('ada', 'dependents');
  await shown('Invitation accepted');
  await shown('Under 18');
  expect(screen.queryByText('Send invitation')).toBeNull();
});

test('an app counts as stopped only when the plan’s list says so', async () => {
  await open('ada', 'dataSharing');
  await shown('2 apps read your data');
  orderMisbehaviour({ operation: 'deleteThirdPartyApps', refuses: true, once: true });
  await press(screen.getByLabelText('Stop sharing: Larkstep'));
  await pressText('Stop sharing');
  await shown(/Nothing was changed./);
  // The confirmation is still open after the refusal, so it can be pressed again without choosing
  // the app anew. The count then falls from two apps to one.
  await pressText('Stop sharing');
  await shown('1 app reads your data');
  await pressText('Ended');
  await shown('Larkstep');
});
