/*
 * Drives the whole signed-in app through the visible texts of the older homes. `follow` signs a
 * sandbox member in, puts a deep link into the store and waits for the shortcuts, so its tests
 * start on an open older home. From there a test presses texts and checks the screen, the current
 * route or `asked`, the list of requests with the member they were made for. Failures of the back
 * end are ordered just before the press that should meet them.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { navigationRef } from '@/navigation/NavigationService';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { deepLinks } from '../../../../sandbox/members/deepLinks';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

beforeEach(behaveWell);

/**
 * Waits for the text, so it can directly follow a press that opens another page. It fails when the
 * text is missing or stands on the page more than once.
 */
const tap = async (text: string) => press(await screen.findByText(text));
const page = () => navigationRef.getCurrentRoute();

/** Opens a link from an email while the home is open. */
async function follow(member: string, link: string) {
  const app = await signIn(member);
  // A link name that the sandbox doesn't know becomes null. `void` keeps the dispatched action
  // from being returned to `act`.
  await act(() => void app.store.dispatch(login.actions.loginDeepLinkPage(deepLinks[link] ?? null)));
  await screen.findByText('Your shortcuts');
  return app;
}

test('the card is one press away on the oldest home, too', async () => {
  await signIn('emil');
  await tap('ID card');
  expect(page()).toMatchObject({ name: 'idCard' });
});

test('members choose what stands on their home, and keep their choice when it can’t be saved', async () => {
  const { asked } = await follow('ada', 'open/home-frog');
  await tap('Manage shortcuts');
  await tap('Save');
  await tap('OK');
  // Nothing was toggled before this save, so no request may go out. The choice stays open behind
  // the alert, and the test goes on there.
  expect(asked).not.toContain('POST /dashboard/preferences for ada');

  await tap('Benefits');
  await tap('Care team');
  // Because of `once`, only the first save fails; the second, with the same choice, gets through.
  orderMisbehaviour({ operation: 'postDashboardPreferences', status: 500, once: true });
  await tap('Save');
  await tap('OK');
  expect(screen.getByRole('checkbox', { name: 'Care team' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'ID card' })).toBeDisabled();

  await tap('Save');
  await waitFor(() => expect(screen.getByText('Your shortcuts')).toBeOnTheScreen());
  expect(await screen.findByText('Care team')).toBeOnTheScreen();
  expect(screen.queryByText('Benefits')).toBeNull();

  // The current home has the same content.
  await press(screen.getByRole('tab', { name: 'Home' }));
  expect(await screen.findByText('Care team')).toBeOnTheScreen();
});

test('a choice that was saved although no answer came is on the home', async () => {
  await follow('ada', 'open/home-frog');
  await tap('Manage shortcuts');
  await tap('Benefits');
  await tap('Care team');
  // With `done`, the change is carried out although the answer is a 500. That is why no alert has
  // to be closed here, unlike after the plain failure above.
  orderMisbehaviour({ operation: 'postDashboardPreferences', status: 500, done: true, once: true });
  await tap('Save');
  expect(await screen.findByText('Your shortcuts')).toBeOnTheScreen();
  expect(screen.getByText('Care team')).toBeOnTheScreen();
});

test('the home with shortcuts tells what can be redeemed', async () => {
  await follow('ada', 'open/home-frog');
  await tap('To redeem: $25.00');
  expect(page()).toMatchObject({ name: 'rewardsCenter' });
});

test('who leaves the choice unsaved finds everything as it was', async () => {
  await follow('ada', 'open/home-frog');
  await tap('Manage shortcuts');
  await tap('Benefits');
  await press(screen.getByLabelText('Back'));
  expect(await screen.findByText('Benefits')).toBeOnTheScreen();
  await tap('Manage shortcuts');
  // Opening the choice again shows that the unsaved press was dropped, and not just hidden from
  // the home.
  expect(await screen.findByRole('checkbox', { name: 'Benefits' })).toBeChecked();
});

test.each(['open/home-frog', 'open/home-digital'])(
  'on %s a card is answered or followed, and makes room for others',
  async link => {
    const { asked } = await follow('ada', link);
    // Several cards can carry the same button, where `tap` would fail, so this takes the first.
    const answer = async (text: string) => press((await screen.findAllByText(text))[0]);
    await answer('Dismiss');
    await answer('I did this');
    expect(screen.queryByText('Get your flu shot')).toBeNull();
    expect(asked).toContain('PUT /careplan/tasks/fluShot for ada');

    await tap('See rewards');
    expect(page()).toMatchObject({ name: 'rewardsCenter' });
    await act(() => navigationRef.goBack());
    // Empties the shared array in place, as new requests are added to this same one. An earlier
    // request for cards would otherwise satisfy the last check.
    asked.length = 0;
    await tap('Look for more tips');
    await waitFor(() => expect(asked).toContain('GET /careplan/carouselCards for ada'));
  },
);

test('the second brand’s home has help at hand, in the member’s language', async () => {
  const { store } = await follow('ada', 'open/home-digital');
  await press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Shots that cost you nothing')).toBeNull();
  await tap('Help');
  expect(page()).toMatchObject({ name: 'chatView' });

  await act(() => navigationRef.goBack());
  // The language changes while the home is open. Help then leads to a web page with Spanish
  // answers instead of the chat.
  await act(() => void store.dispatch(settings.actions.contentManagementRequest({ language: 'es' })));
  await press(await screen.findByRole('link', { name: 'Ayuda' }));
  expect(page()).toMatchObject({ params: { responseURL: expect.stringMatching(/preguntas-frecuentes/) } });
});
