import { formatISO } from 'date-fns/formatISO';
import { subDays } from 'date-fns/subDays';
import { storeForTest } from '@/app/storeForTest';
import type { MemberConfiguration, MemberFlags } from '@/services/member/configuration';
import { login } from '@/session/login';
import { dashboard } from '../dashboard';
import { getHomeIndex, getNavigationItems, getTabItems } from './navigationItems';
import { getNavigationKey } from './navigationKeys';
import { MainShortCuts } from './shortcuts';

const { actions } = dashboard;
const listOf = (keys: string) => keys.split('').map(key => ({ key }));

function storeWith(data: MemberConfiguration['data'], flags: MemberFlags = {}, role = 'MEM', helps = false) {
  const { store } = storeForTest(() => ({ ok: false }));
  const user = { cipid: '', loggedInPartyId: '', role: [role] };
  store.dispatch(
    login.actions.requestUserInterstitialSuccess({
      response: { responseCode: '000' },
      user,
      mobileContracts: [],
      webContracts: [],
      delegations: helps ? [{ app: '', partyId: 'P1' }] : [],
    }),
  );
  store.dispatch(actions.getConfigSuccess({ flags, data }));
  return store;
}

test.each([
  ['', ''],
  ['a', 'a'],
  ['ab', 'ab'],
  ['abcd', 'bacd'],
  ['abcde', 'bcade'],
])('the older tabs "%s" stand as "%s", the first of them around the middle', (given, expected) => {
  const root = storeWith({ navigation: listOf(given) }).getState();
  const keys = getNavigationItems(root).map(({ key }) => key);
  expect(keys.join('')).toBe(expected);
  expect(getHomeIndex(root)).toBe(given ? expected.indexOf('a') : undefined);
});

const zerozuz: MemberFlags = { isActive: true, isZerozuzPCP: true };

test.each<[string, MemberFlags, string, string, boolean, string[]]>([
  ['a member', {}, '2026-01-01', 'MEM', false, ['myPlan']],
  ['a representative in a plan of their own', {}, '', 'PERSONALREP', false, ['myPlan']],
  [
    'with connected care',
    { ...zerozuz, isMyVaskaConnectedCare: true },
    '',
    'MEM',
    false,
    ['myZerozuz', 'myPlan'],
  ],
  ['since 2024', { ...zerozuz, isMyVaska: true }, '2024-12-31', 'MEM', false, ['myPlan']],
  ['since 2025', { ...zerozuz, isMyVaska: true }, '2025-01-01', 'MEM', false, ['myZerozuz', 'myPlan']],
  [
    'a representative',
    { ...zerozuz, isMyVaska: true },
    '2025-01-01',
    'PERSONALREP',
    true,
    ['myZerozuz', 'ThirdParty'],
  ],
])('%s: the quick links', (_who, flags, effectiveDate, role, helps, expected) => {
  const data = {
    tabItems: listOf('h'),
    navigation: [{ key: 'myPlan' }],
    memberView: { contract: { effectiveDate } },
  };
  const root = storeWith(data, flags, role, helps).getState();
  expect(getNavigationItems(root).map(({ key }) => key)).toEqual(expected);
  expect(getNavigationItems({ ...root })).toBe(getNavigationItems(root));
});

const daysAgo = (days: number) => formatISO(subDays(new Date(), days));

test.each([
  ['unread messages', true, [], 'messagesUnread'],
  ['an alert of 90 days ago', false, [{ id: 'a', lastModified: daysAgo(90) }], 'messagesUnread'],
  ['an alert of 91 days ago', false, [{ id: 'a', lastModified: daysAgo(91) }], 'messages'],
  ['an alert for the other system', false, [{ id: 'android-1', lastModified: daysAgo(1) }], 'messages'],
])('%s: the messages tab', (_news, hasUnreadMessages, alerts, expected) => {
  const store = storeWith({ tabItems: [{ key: 'home' }, { key: 'messages' }] });
  store.dispatch(actions.actionMessageCenterNotificationSuccess({ data: { hasUnreadMessages } }));
  store.dispatch(actions.getDashboardContentSuccess({ data: { alerts } }));
  expect(getTabItems(store.getState()).map(({ key }) => key)).toEqual(['home', expected]);
});

const keys = [
  { mainKey: '', relativeKeys: ['lost'], componentRoutes: [] },
  { mainKey: 'other', relativeKeys: ['claims'], componentRoutes: [] },
  {
    mainKey: 'claims',
    relativeKeys: ['appeals'],
    componentRoutes: [{ componentKey: 'appeals', route: 'AppealsList' }],
  },
];

test.each([
  ['claims', { navKey: 'claims', route: null, originalKey: 'claims' }],
  ['appeals', { navKey: 'claims', route: 'AppealsList', originalKey: 'appeals' }],
  ['lost', undefined],
  ['unknown', undefined],
])('the key "%s" leads to %j', (key, expected) => {
  expect(getNavigationKey({ keys }, key)).toEqual(expected);
});

test('a shortcut without key, hyphens or link of its own', () => {
  expect(MainShortCuts({ key: 'id-card-pdf', url: '/card', linkType: 'link' })).toMatchObject({
    key: 'idcardpdf',
    link: '/card',
    type: 'link',
    isMandatory: false,
  });
  expect(MainShortCuts({ key: '' }).key).toBeNull();
});
