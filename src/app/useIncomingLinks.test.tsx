import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { useDeepLink } from '@/member/links/deepLinks';
import type { DeepLink } from '@/services/member/session';
import { settings } from '@/session/settings';
import type { Send } from '@/slices/flowMiddleware';
import { createStore } from './store';
import { useIncomingLinks } from './useIncomingLinks';

const table = {
  'open/claims': { destination: 'claims', params: { screen: 'claims', reason: 'CLAIMS' } },
};
const CLAIMS = 'https://plan.example/open/claims';

function Root({ isHeld = false }) {
  useIncomingLinks(isHeld);
  return null;
}
function Home({ follow }: { follow: (link: DeepLink) => void }) {
  useDeepLink(follow);
  return null;
}

async function setUp(launchUrl: string | null = null, send: Send = async () => ({ ok: false })) {
  const store = createStore(send);
  const followed: DeepLink[] = [];
  const follow = (link: DeepLink) => followed.push(link);
  jest.mocked(Linking.getInitialURL).mockResolvedValue(launchUrl);
  const app = (isSignedIn: boolean, isHeld = false) => (
    <Provider store={store}>
      <Root isHeld={isHeld} />
      {isSignedIn ? <Home follow={follow} /> : null}
    </Provider>
  );
  let { rerender, unmount } = await render(app(false));
  await act(async () => {});
  const startAgain = async () => {
    await unmount();
    ({ rerender, unmount } = await render(app(true)));
    await act(async () => {});
  };
  const loadTable = () => act(() => store.dispatch(settings.actions.deepLinkContentSuccess(table)));
  const open = (url: string) => act(() => jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url }));
  const draw = (isSignedIn: boolean, isHeld?: boolean) => rerender(app(isSignedIn, isHeld));
  return { followed, loadTable, open, draw, startAgain };
}

test('a link waits for the table and the sign-in, and is followed once', async () => {
  const { followed, loadTable, draw, startAgain } = await setUp(CLAIMS);
  expect(followed).toEqual([]);
  await loadTable();
  await draw(true);
  expect(followed).toMatchObject([table['open/claims']]);
  await draw(false);
  await draw(true);
  await startAgain();
  expect(followed).toHaveLength(1);
});

test.each([
  ['none', { ok: false }],
  ['a web page', { ok: true, status: 200, data: '<html>Welcome to our network</html>' }],
  ['a record of something else', { ok: true, status: 200, data: { message: 'Later, please' } }],
])('a link is not lost when the table’s first answer was %s', async (_what, useless) => {
  let isUseless = true;
  const { followed, open, draw } = await setUp(CLAIMS, async ({ path }) =>
    isUseless || !path.includes('deeplinks') ? useless : { ok: true, status: 200, data: table },
  );
  await draw(true);
  isUseless = false;
  await open('https://plan.example/open/claims?utm_source=mail');
  await act(async () => {});
  expect(followed).toHaveLength(1);
});

test('a member who is signed in follows each link at once, the same one too, except while the session ends', async () => {
  const { followed, loadTable, open, draw } = await setUp();
  await loadTable();
  await draw(true);
  await open(CLAIMS);
  await open(CLAIMS);
  expect(followed).toHaveLength(2);
  await draw(true, true);
  await open(CLAIMS);
  expect(followed).toHaveLength(2);
  await draw(true, false);
  expect(followed).toHaveLength(3);
});

test.each([
  ['calveravaska://open/claims', 1],
  [`${CLAIMS}/?utm_campaign=save%2050%25`, 1],
  [`${CLAIMS}?utm_campaign=50%+off`, 1],
  ['https://plan.example/open/payments', 0],
  ['https://plan.example/constructor', 0],
  ['https://plan.example/', 0],
])('%s leads to %d pages', async (url, count) => {
  const { followed, loadTable, open, draw } = await setUp();
  await loadTable();
  await draw(true);
  await open(url);
  expect(followed).toHaveLength(count);
});

test('a link that waits for its table outlives the way back from the provider, and pages that are drawn anew', async () => {
  const { followed, loadTable, open, startAgain } = await setUp(CLAIMS);
  await open('calveravaska://signed-in?code=1&state=2');
  await startAgain();
  await loadTable();
  expect(followed).toHaveLength(1);
});

test('an address adds its campaign to the link, and nothing else', async () => {
  const { followed, loadTable, open, draw } = await setUp();
  await loadTable();
  await draw(true);
  // Mail programs sometimes add a slash to addresses.
  await open('https://plan.example//open/claims?utm_source=mail&screen=payments&layout=frog');
  expect(followed).toEqual([
    {
      destination: 'claims',
      params: { screen: 'claims', reason: 'CLAIMS', utm_source: 'mail', openedBy: '/open/claims' },
    },
  ]);
});
