/*
 * Tests what the browser variants of the storage modules leave behind, and who can open it. Each
 * `load` acts as a tab with fresh modules and the given storage of its own, while AsyncStorage is
 * what all tabs share. A visit loads a tab, takes the member's key, and then keeps or reads
 * something. `lockForms` ends the access, and only taking a fitting key again restores it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { digest } from '@/native/storage/digest';

/**
 * Jest moves the mocks above this line and lets them use outside variables only if the name starts
 * with "mock". They look it up at each call, so `load` can swap the map.
 */
let mockTab = new Map<string, string>();
jest.mock('@/native/storage/secureStore', () => ({
  readSecret: async (key: string) => mockTab.get(key) ?? '',
  storeSecret: async (key: string, value: string) => void mockTab.set(key, value),
}));
// The tests would otherwise get the variants for phones. The browser ones are named outright
// because their encryption is what is tested here.
jest.mock('@/native/storage/digest', () => jest.requireActual('@/native/storage/digest.web'));
jest.mock('@/native/storage/seal', () => jest.requireActual('@/native/storage/seal.web'));
jest.mock('@/native/storage/memberSeal', () => jest.requireActual('@/native/storage/memberSeal.web'));

// Node's version can't be read by the test environment's responses, so this acts as an older browser.
Reflect.deleteProperty(globalThis, 'CompressionStream');

type Modules = typeof import('@/session/keptForms') &
  typeof import('@/native/storage/memberSeal') &
  typeof import('@/member/seenNews') &
  typeof import('@/slices/deviceMemory');

/** Loads the app into a new tab. Its own storage may be from an earlier visit. */
function load(stored: typeof mockTab) {
  // Set before the modules are required, in case they read a secret while they load.
  mockTab = stored;
  let modules: Modules | undefined;
  // A registry of its own gives each tab new module variables, so a key held in the memory of one
  // tab is unknown to the next.
  jest.isolateModules(() => {
    modules = {
      ...require('@/session/keptForms'),
      ...require('@/native/storage/memberSeal'),
      ...require('@/member/seenNews'),
      ...require('@/slices/deviceMemory'),
    };
  });
  if (!modules) throw new Error('The tab did not load.');
  return modules;
}

const ada = { savedFor: { partyId: 'P1001' }, login: { userInterstitialSuccess: {} } };
/**
 * Only the number differs from `ada`, so a different result can come only from that.
 */
const bea = { ...ada, savedFor: { partyId: 'P1002' } };
const letter = { text: 'My HIV test was positive' };

beforeEach(() => AsyncStorage.clear());

/** All that somebody at the sign-in page finds with the browser's tools, decrypted with all keys there. */
async function findAll({ openForMember }: Pick<ReturnType<typeof load>, 'openForMember'>) {
  const { openSeal }: typeof import('@/native/storage/seal') = require('@/native/storage/seal');
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  // Drops a leading number and the space after it, so that only the text behind them is decrypted:
  // '17 abc' becomes 'abc'. A missing value becomes an empty text.
  const texts = stored.map(([, text]) => (text ?? '').replace(/^\d+ /, ''));
  // Each text is tried with both ways to open it. A failed attempt counts as '', since one
  // rejection would make `Promise.all` fail and hide what the others revealed.
  const opened = texts
    .flatMap(text => [openSeal(text), openForMember(text)])
    .map(text => text.catch(() => ''));
  return { stored: texts, readable: (await Promise.all(opened)).join('') };
}

test('what a session that ended by itself leaves in a browser opens with the same member’s next sign-in alone', async () => {
  const stored = new Map();
  const tab = load(stored);
  tab.takeKey('P1001', 'her own');
  await tab.keepForm('letter', letter, ada);
  await tab.lockForms();
  expect(await tab.readForm('letter', ada)).toBeNull();
  const found = await findAll(tab);
  // The letter is still stored. The null above therefore means that it is locked, not that it was
  // deleted.
  expect(found.stored).toHaveLength(1);
  // The names reveal nothing either, even to somebody who tries all members' numbers.
  expect((await AsyncStorage.getAllKeys()).join()).not.toContain(await digest('P1001'));
  expect(found.readable).toBe('');

  // The same map as before makes this a reload of the same tab: its storage survives, but what its
  // modules held in memory doesn't.
  const reloaded = load(stored);
  expect(await reloaded.readForm('letter', ada)).toBeNull();
  reloaded.takeKey('P1002', 'another');
  // The other member uses the same form name on purpose. Her text must neither replace the first
  // letter nor open it.
  await reloaded.keepForm('letter', { text: 'Mine' }, bea);
  expect(await reloaded.readForm('letter', ada)).toBeNull();
  await reloaded.lockForms();
  reloaded.takeKey('P1001', 'her own');
  expect(await reloaded.readForm('letter', ada)).toEqual(letter);
});

test('what a member wrote in one tab is there in their others, also after it was closed, and for nobody else', async () => {
  const tab = load(new Map());
  tab.takeKey('P1001', 'her own');
  await tab.keepForm('letter', letter, ada);
  const other = load(new Map());
  other.takeKey('P1001', 'her own');
  // Written under another name from a second tab. `next` has to find both texts, so neither tab
  // may overwrite what the other has kept.
  await other.keepForm('appeal', { text: 'Another' }, ada);

  const beas = load(new Map());
  beas.takeKey('P1002', 'another');
  expect(await beas.readForm('letter', bea)).toBeNull();
  // This must leave the first member's forms alone, which the reads in `next` confirm.
  await beas.forgetForms(bea);

  const next = load(new Map());
  next.takeKey('P1001', 'her own');
  expect(await next.readForm('letter', ada)).toEqual(letter);
  expect(await next.readForm('appeal', ada)).toEqual({ text: 'Another' });
  await next.forgetForms(ada);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('without a key from the back end, nothing opens after the sign-out', async () => {
  const tab = load(new Map());
  // With no second argument there is no key from the back end. The letter can be read during the
  // session, but taking a key the same way after the lock doesn't bring it back.
  tab.takeKey('P1001');
  await tab.keepForm('letter', letter, ada);
  expect(await tab.readForm('letter', ada)).toEqual(letter);
  await tab.lockForms();
  tab.takeKey('P1001');
  expect(await tab.readForm('letter', ada)).toBeNull();
});

test('what a tab knew of a member opens in the next one only once they are back, and is gone if somebody else is', async () => {
  const visit = async (member: string) => {
    const tab = load(new Map());
    // Searched before the key is taken, so it shows what lies open to somebody who hasn't signed
    // in yet.
    const found = await findAll(tab);
    tab.takeKey(member, `the key of ${member}`);
    await tab.claimAnswers(member);
    return { found, benefits: tab.memoryAt(() => tab.hideName('benefits')) };
  };
  const first = await visit('P1001');
  await first.benefits.write('all of them');
  const back = await visit('P1001');
  expect(back.found.readable).toBe('');
  expect(await back.benefits.read()).toBe('all of them');
  // The visit is enough by itself: P1002 writes nothing, and yet P1001 finds nothing afterwards.
  await visit('P1002');
  expect(await (await visit('P1001')).benefits.read()).toBeUndefined();
});

test('news that a member has seen stays unread for others, and tells them nothing about the member’s plan', async () => {
  const news = { id: 'phone-hours', lastModified: '2026-12-25' };
  const visit = (member: string) => {
    const tab = load(new Map());
    tab.takeKey(member, `the key of ${member}`);
    const state = { seenNews: { keys: [] as readonly string[] } };
    // Stands in for the reducer: whatever the action, its payload becomes the list of keys that
    // `isSeen` reads.
    const dispatch = ({ payload: keys }: { payload: readonly string[] }) =>
      Object.assign(state.seenNews, { keys });
    return { ...tab, store: { dispatch, getState: () => state }, hasSeen: () => tab.isSeen(state, news) };
  };
  const first = visit('P1001');
  await first.rememberSeenNews(first.store, [news]);
  const next = visit('P1002');
  // `next` has already taken the key of P1002, so this also shows that her key doesn't open what
  // P1001 left.
  const { stored, readable } = await findAll(next);
  expect([stored.join().includes(news.id), readable]).toEqual([false, '']);
  await next.recallSeenNews(next.store);
  expect(next.hasSeen()).toBe(false);
  const back = visit('P1001');
  await back.recallSeenNews(back.store);
  expect(back.hasSeen()).toBe(true);
});
