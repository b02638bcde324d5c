/*
 * Runs the dashboard's requests against a test store whose back end is a function given by each
 * test, then checks the resulting state, the requests sent or the route. The route lives outside
 * the store, so tests that depend on it set it before they ask. The last test needs no store: it
 * calls the mapper of editors' content directly.
 */
import { storeForTest } from '@/app/storeForTest';
import { sessionOperations } from '@/services/member/session';
import { getRoute, type Route, setRoute } from '@/services/platform';
import type { ServiceResponse } from '@/services/response';
import { dashboard } from './dashboard';
import { dataMapper } from './plan/memberInfo';

const { actions } = dashboard;

function setUp(answer: Parameters<typeof storeForTest>[0]) {
  const { store, ask, sent } = storeForTest(answer);
  // Reads the state afresh at each call, so call it after awaiting the request.
  return { ask, sent, home: () => dashboard.read(store.getState()) };
}

const refused: ServiceResponse = { ok: false, status: 500, data: { data: { responseCode: '-1' } } };

// On the legacy platform two chat entries become a single support entry at the end. The second row
// shows that none is added where there was no chat.
test.each<[Route, string[], string[]]>([
  ['legacy', ['claims', 'chatView', 'benefits', 'chatView'], ['claims', 'benefits', 'SupportScreen']],
  ['legacy', ['claims', 'benefits'], ['claims', 'benefits']],
  ['digital', ['claims', 'chatView'], ['claims', 'chatView']],
])('on the %s platform the navigation %j becomes %j', async (route, given, expected) => {
  setRoute(route);
  const data = { navigation: given.map(key => ({ key })) };
  const { ask, home } = setUp(() => ({ ok: true, status: 200, data: { flags: {}, data } }));
  await ask(actions.getConfigRequest());
  expect(home().config?.data.navigation?.map(({ key }) => key)).toEqual(expected);
});

test('a refused configuration raises the service error, refused content stays with its section', async () => {
  const { ask, home } = setUp(() => refused);
  // Content has to be asked for first: the configuration's failure fills serviceError, and its
  // null could then no longer be checked.
  await ask(actions.getDashboardContentRequest({}));
  expect(home()).toMatchObject({ serviceError: null, dashboardContentError: { message: /Oops/ } });
  await ask(actions.getConfigRequest());
  const failure = { message: '', response: refused };
  expect(home()).toMatchObject({ serviceError: failure, error: failure, config: null });
});

test('who acts for somebody else is served digitally, even when the answer is refused', async () => {
  // Starts from the other route, so that the change can only come from the request.
  setRoute('legacy');
  const { ask } = setUp(() => refused);
  await ask(actions.getDelegateConfigRequest());
  expect(getRoute()).toBe('digital');
});

// Medicare makes a difference between the two digital rows; legacy and U65 share one path.
test.each<[Route, boolean, string[]]>([
  ['digital', true, ['/careplan/carousel/']],
  ['digital', false, ['/careplan/carouselCards']],
  ['legacy', false, ['/member/carePlan/carousel']],
  ['U65', false, ['/member/carePlan/carousel']],
])('%s, Medicare %s: the cards come from %j', async (route, isOrvStatus, paths) => {
  setRoute(route);
  const { ask, sent, home } = setUp(() => ({ ok: true, status: 200, data: { data: { tasks: [] } } }));
  await ask(actions.getCarouselRequest({ page: 1, isOrvStatus }));
  // Log requests are left out. Comparing the whole remaining list also proves that the cards were
  // requested just once.
  expect(sent.map(({ path }) => path).filter(path => !path.includes('log'))).toEqual(paths);
  expect(home().carouselFetching).toBe(false);
});

test('a delegate without the right to the cards sees that, not a failure, and it is reported', async () => {
  setRoute('digital');
  const { ask, sent, home } = setUp(() => ({ ok: false, status: 451 }));
  expect(await ask(actions.getCarouselRequest({ page: 1 }))).toMatchObject({ ended: 'refused' });
  expect(home()).toMatchObject({
    delegatePermissionStatus: '451',
    carouselFetching: false,
    carouselError: null,
  });
  // The report is the second request, after the refused one. Its path is compared without the
  // query, as "/a?b=1" would become "/a".
  expect(sent[1]?.path).toBe(sessionOperations.postLog.path.replace(/\?.*/, ''));
});

test('saved shortcuts are read again for the same person', async () => {
  const { ask, sent } = setUp(() => ({ ok: true, status: 200, data: { responseCode: 0 } }));
  await ask(actions.updateShortCutsRequest({ partyId: 'P2', add: [], delete: [], personaId: 'hmo' }));
  // The second request is the new read: it keeps the person but drops the changes and the persona.
  expect(sent.map(({ request }) => request)).toEqual([
    { partyId: 'P2', add: [], delete: [], personaId: 'hmo' },
    { partyId: 'P2' },
  ]);
});

test('unread messages that nobody could count are told apart from none', async () => {
  const { ask, home } = setUp(() => refused);
  await ask(
    actions.actionMessageCenterNotificationRequest({
      convMode: 'inbox',
      deleteIndicator: 'No',
      isPreviewPaneDataRequired: true,
      isConversationsAccumulated: true,
      isCallFromDashboard: true,
    }),
  );
  // The failure is stored as a word under the success key, where it can't be mistaken for a count
  // of zero.
  expect(home()).toMatchObject({
    messageCenterNotificationSuccess: 'Error',
    messageCenterNotificationFetching: false,
  });
});

test('of several headings that the editors wrote, the last with words counts', () => {
  // Without text the heading has no children, like one that was left blank.
  const heading = (text?: string) => ({ attr: { class: 'header' }, child: text ? [{ text }] : [] });
  const body = { child: [heading('Old'), heading('New'), heading()] };
  // "New" wins because the heading after it is blank. The empty item stays in the list, so
  // positions are kept; toEqual ignores keys that are undefined.
  expect(dataMapper([{ visible: true, name: 'film', body }, {}])).toEqual([
    { visible: true, name: 'film', header: 'New', video: 'onBoardingThumbnail' },
    { visible: undefined, name: undefined },
  ]);
  expect(dataMapper(null)).toEqual([]);
});
