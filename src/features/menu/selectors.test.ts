import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import type { SideMenuSection } from '@/services/member/sideMenu';
import { type Route, setRoute } from '@/services/platform';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { getAppId, getMenuItems } from './selectors';

const entries = (ids: string) => ids.split(' ').map(id => ({ id }));
const SECTIONS: SideMenuSection[] = [
  { id: 'menu', subMenus: entries('a b c') },
  { id: 'support', subMenus: entries('help 3rdPartyApps') },
];

interface Case {
  route: Route;
  segment?: string;
  preferences?: string;
  navigation?: string;
  role?: string;
  sections?: SideMenuSection[];
}

function menuOf({ route, segment, preferences, navigation, role, sections = SECTIONS }: Case) {
  setRoute(route);
  const { store } = storeForTest(() => ({ ok: false }));
  const plan = { app: '', partyId: '', segment };
  store.dispatch(
    login.actions.requestUserInterstitialSuccess({
      response: { responseCode: '000' },
      mobileContracts: role ? [] : [plan],
      webContracts: [],
      delegations: role ? [plan] : [],
      user: { cipid: '', loggedInPartyId: '', role: role ? [role] : [] },
    }),
  );
  const keys = (names = '') =>
    names
      .split(' ')
      .filter(Boolean)
      .map(key => ({ key }));
  store.dispatch(dashboard.actions.getConfigSuccess({ flags: {}, data: { navigation: keys(navigation) } }));
  store.dispatch(dashboard.actions.getDashboardPreferencesSuccess({ data: keys(preferences) }));
  store.dispatch(settings.actions.sideMenuSuccess({ data: sections }));
  const items = getMenuItems(store.getState());
  // The selector must return the same list each time, or the menu would render endlessly.
  expect(getMenuItems({ ...store.getState() })).toBe(items);
  return items?.map(({ id, subMenus }) => `${id}: ${subMenus?.map(entry => entry.id).join(' ')}`) ?? null;
}

test.each<[string, Case, string[] | null]>([
  ['nothing to show', { route: 'digital', sections: [] }, null],
  ['sections without entries', { route: 'digital', sections: [{ id: 'menu', subMenus: [] }] }, null],
  [
    'an entry without an id',
    { route: 'digital', sections: [{ id: 'menu', subMenus: [{ screen: 'x' } as never, { id: 'a' }] }] },
    ['menu: a'],
  ],
  ['digital platform', { route: 'digital' }, ['menu: a b c', 'support: help 3rdPartyApps']],
  ['small groups', { route: 'digital', segment: 'KX Small Group' }, ['menu: a b c', 'support: help']],
  ['a member’s representative', { route: 'digital', role: 'PERSONALREP' }, ['support: help 3rdPartyApps']],
  [
    'small groups elsewhere',
    { route: 'U65', segment: 'Small Group', preferences: 'c' },
    ['menu: a b c', 'support: help 3rdPartyApps'],
  ],
  [
    'older platform, with shortcuts',
    { route: 'legacy', preferences: 'c x a' },
    ['menu: c a', 'support: help 3rdPartyApps'],
  ],
  [
    'older platform, with a chat',
    { route: 'legacy', navigation: 'home chatView' },
    ['menu: a b c', 'support: help 3rdPartyApps chat'],
  ],
])('%s', (_name, given, expected) => {
  expect(menuOf(given)).toEqual(expected);
});

test.each<[Route, string, boolean, string]>([
  ['legacy', 'Medicare Over 65', true, 'legacy'],
  ['U65', 'Individual Under 65', false, 'legacy'],
  ['digital', 'Medicare Over 65', true, 'delegate'],
  ['digital', 'Individual Under 65', true, 'caregiver'],
  ['digital', 'Medicare Over 65', false, 'nuv'],
  ['digital', 'Individual Under 65', false, 'digital'],
])('on %s, plan "%s", for somebody else: %s, the menu speaks to "%s"', (route, segment, isHelper, appId) => {
  setRoute(route);
  const { store } = storeForTest(() => ({ ok: false }));
  const plan = { app: '', partyId: 'P1', segment };
  store.dispatch(
    login.actions.requestUserInterstitialSuccess({
      response: { responseCode: '000' },
      mobileContracts: isHelper ? [] : [plan],
      webContracts: [],
      delegations: isHelper ? [plan] : [],
    }),
  );
  expect(getAppId(store.getState())).toBe(appId);
});
