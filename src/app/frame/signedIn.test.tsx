/*
 * Signs members of the sandbox in and moves through the app by tabs, links and both kinds of
 * "Back". The results are read in two places: the navigation state gives the open pages, and the
 * accessibility labels give the tabs. Which member signs in matters, because it decides which tabs
 * there are. Orders for a slow or spoilt answer come before the step that asks for it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp } from '@/app/appForTest';
import { pressPhoneBack } from '@/app/phoneBackForTest';
import { press, signIn } from '@/app/signedInForTest';
import { messages } from '@/features/messages/state';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { leaveAll } from '@/navigation/unsent';
import { settings } from '@/session/settings';
import { orderMisbehaviour } from '../../../sandbox/misbehaviour';

/** Pages may have tabs of their own. The tab bar comes after those. */
const tab = (name: string) => {
  // The pattern is tied to the start only, because a label can go on after the name: 'Messages'
  // has to find 'Messages, new messages'.
  const found = screen.getAllByRole('tab', { name: new RegExp(`^${name}`) });
  return found[found.length - 1] as (typeof found)[number];
};
/**
 * The query returns an empty list where there is no tab bar, so a test can compare with [] instead
 * of catching an error.
 */
const tabs = () => screen.queryAllByRole('tab').map(({ props }) => props.accessibilityLabel);
/** The open signed-in pages, the top one last. */
const pages = () =>
  navigationRef
    .getRootState()
    ?.routes.at(-1)
    ?.state?.routes[0]?.state?.routes.map(({ name, params }) => Object(params).feature ?? name);

test('tabs lead to their pages and mark where the member is', async () => {
  await signIn('ada');
  // Ada has unread messages.
  await waitFor(() =>
    expect(tabs()).toEqual(['Home', 'Find care', 'Messages, new messages', 'Support', 'Account']),
  );
  await press(tab('Messages'));
  await press(tab('Support'));
  // These two tabs put their pages above the open ones. 'Find care' further down behaves
  // differently: its page is then the only one in the stack.
  expect(pages()).toEqual(['home', 'messageCenter', 'SupportScreen']);

  // A page that was opened from a tab belongs to that tab.
  await act(() => NavigationService.navigate('claims'));
  expect(tab('Support')).toBeSelected();
  await screen.findByText('Claims');
  // The first step back goes from claims to SupportScreen, the second to messageCenter. The mark
  // has to follow whichever page is on top.
  await press(screen.getByLabelText('Back'));
  await act(() => NavigationService.goBack());
  expect(tab('Messages')).toBeSelected();

  await press(tab('Find care'));
  expect(pages()).toEqual(['findCare']);
  // There is no page behind this one, so "Back" leads home, also that of the phone or browser.
  await pressPhoneBack();
  await waitFor(() => expect(pages()).toEqual(['home']));
  await press(tab('Find care'));
  await press(screen.getByLabelText('Back'));
  await waitFor(() => expect(pages()).toEqual(['home']));
});

test('the unread mark follows the message centre', async () => {
  const { store, asked } = await signIn('ada');
  const questions = () => asked.filter(call => call === 'POST /messagecentersvc/getConversations for ada');
  // Counted after the sign-in, which may have asked already. Only the difference matters: one more
  // request than before.
  const before = questions().length;
  // The action is dispatched directly with an empty payload, so the message centre needn't be
  // opened for this.
  await act(() => void store.dispatch(messages.actions.actionGetConversationsSuccess({} as never)));
  await waitFor(() => expect(questions()).toHaveLength(before + 1));
});

test('a link opens its page, also when its route is open already', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('claims'));
  await press(await screen.findByText('Calvera Imaging Center'));
  await screen.findByText('Why it was denied');
  // The list is open below the claim's details, so this link goes back to it and adds no page.
  await act(() => NavigationService.navigate('claims'));
  await screen.findByText('1 to 10 of 51 claims');

  await act(() => NavigationService.navigate('deductibles'));
  // Other parameters give the route another id in `pageOf`. That is why 'claims' appears twice in
  // the stack below, with deductibles between the two.
  await act(() => NavigationService.navigate('claims', { screen: 'fileAnAppeal' }));
  await screen.findByText('File an appeal');
  expect(pages()).toEqual(['home', 'claims', 'deductibles', 'claims']);
  // One step leads from the appeal to deductibles, the next to the first claims page, which still
  // shows its list.
  await press(screen.getByLabelText('Back'));
  await press(screen.getByLabelText('Back'));
  await screen.findByText('1 to 10 of 51 claims');
});

/**
 * Leaves the member on a form with unsent text, above home and claims. The text matters: it gives
 * the app a reason to ask before the form closes.
 */
async function writeAppeal() {
  await signIn('emil');
  await act(() => NavigationService.navigate('claims'));
  await press(await screen.findByText('Calvera Imaging Center'));
  await press(await screen.findByText('Appeal this claim'));
  await fireEvent.changeText(
    await screen.findByLabelText('Why should we look at it again?'),
    'My doctor called.',
  );
}

test('what is written is lost only when the member says so, and nobody asks before that', async () => {
  await writeAppeal();

  // A page that opens above the form doesn't close it.
  await press(tab('Support'));
  expect(pages()).toEqual(['home', 'claims', 'claimsDetail', 'SupportScreen']);

  // "Keep writing" returns to the form, whatever covered it.
  await press(tab('Home'));
  // To reach home, both SupportScreen and the form would have to close. After this answer only
  // SupportScreen is gone.
  await press(screen.getByText('Keep writing'));
  expect(pages()).toEqual(['home', 'claims', 'claimsDetail']);
  await press(screen.getByLabelText('Back'));
  await press(screen.getByText('Keep writing'));
  // A link to a page below the form would close it.
  await act(() => NavigationService.navigate('claims'));
  await press(screen.getByText('Keep writing'));
  expect(pages()).toEqual(['home', 'claims', 'claimsDetail']);
  // The same press as before, answered the other way: claims and claimsDetail close together, and
  // only home remains.
  await press(tab('Home'));
  await press(screen.getByText('Leave'));
  expect(pages()).toEqual(['home']);
});

test('who leaves while something is being sent reads whether that goes on', async () => {
  await writeAppeal();
  // Ordered before the appeal is sent, and slow enough that the presses below still find it on its
  // way.
  orderMisbehaviour({ operation: 'getSubmitAppeal', slow: 5000 });
  await fireEvent.press(screen.getByText('Send the appeal'));
  await fireEvent.press(screen.getByLabelText('Back'));
  await screen.findByText(/We’ll keep sending/);
  await fireEvent.press(screen.getByText('Stay here'));
  const leave = jest.fn();
  // `leaveAll` asks about everything at once and gets its own wording: here the appeal may not
  // arrive, while after "Back" the sending went on.
  await act(() => leaveAll(leave));
  await screen.findByText(/it may not arrive/);
  // The result takes the place of the question.
  await press(await screen.findByText('OK'));
  // Pressing "OK" under the result only confirms that it was read. It must not count as consent to
  // leave.
  expect(leave).not.toHaveBeenCalled();
});

test('there is no tab bar where a screen hides it or something has to be settled first', async () => {
  const { store } = await signIn('ada');
  const show = (isShown: boolean) =>
    act(() => void store.dispatch(settings.actions.showBottomTabBarReducer(isShown)));
  await show(false);
  expect(tabs()).toEqual([]);
  await show(true);
  expect(tabs()).toHaveLength(5);
  // The setting is true again by now, so it is this page that has no tab bar.
  await act(() => NavigationService.navigate('pendingEmailVerification'));
  expect(tabs()).toEqual([]);
});

test('when the frame around the pages crashes, the member reads that before they sign in again', async () => {
  await signIn('ada');
  // React logs an error even if a boundary catches it. Without this, the expected crash would fill
  // the test's output.
  jest.spyOn(console, 'error').mockReturnValue();
  // Replaced only after the sign-in, so that the first pages are drawn with a working bar. The
  // navigation below draws the bar again, and the boundary around the route stack catches what it
  // throws.
  const bar = jest.spyOn(jest.requireActual('../tabBar/BottomTabBar'), 'BottomTabBar');
  bar.mockImplementation(() => {
    throw new Error('The tab bar is broken.');
  });
  await act(() => NavigationService.navigate('claims'));
  const tryAgain = await screen.findByText('Try again');
  // Restored before the press, because the bar would throw again if it were drawn on the way to
  // the sign-in page.
  bar.mockRestore();
  await press(tryAgain);
  await screen.findByText('Sign in');
});

test('caregivers have no messages', async () => {
  await signIn('fay');
  expect(tabs()).toEqual(['Home', 'Find care', 'Support', 'Account']);
});

test('a tab of the older platform may offer several pages', async () => {
  await signIn('emil');
  expect(tabs()).toEqual(['Coverage', 'My health', 'Home', 'Find care', 'Support']);
  await press(tab('Coverage'));
  expect(tab('Coverage')).toBeSelected();
  // A second press closes the choice of pages without opening one. Home is still the open page, so
  // the mark returns to it.
  await press(tab('Coverage'));
  expect(screen.queryByText('Benefits')).toBeNull();
  expect(tab('Home')).toBeSelected();

  await press(tab('Coverage'));
  await press(screen.getByText('Benefits'));
  expect(pages()).toEqual(['home', 'benefits']);
  expect(tab('Coverage')).toBeSelected();
});

test.each([
  ['nulls', 'Sign out'],
  ['fieldless', 'Terms of use'],
  ['empty', 'Sign out'],
] as const)('whose configuration is spoilt (%s) still gets in, or out', async (spoilt, text) => {
  // The order has to stand before the app opens, whenever it then asks for its configuration. Each
  // case names a text that shows the member isn't stuck on an empty screen.
  orderMisbehaviour({ operation: 'getConfig', spoilt });
  const { store } = await openApp();
  await enter(store, 'ada');
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
