import { dashboard } from '@/member/dashboard';
import { getCaregiverStatus, getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { getGuardianStatus } from '@/member/plan/memberFlags';
import type { SideMenuEntry, SideMenuSection } from '@/services/member/sideMenu';
import { getRoute } from '@/services/platform';
import { settings } from '@/session/settings';
import { createSelector } from '@/slices/createSelector';

/** Whom the menu speaks to. Members with Medicare are "nuv", and "delegate" is who helps one of them. */
export function getAppId(root: object): 'legacy' | 'delegate' | 'caregiver' | 'nuv' | 'digital' {
  if (getRoute() !== 'digital') return 'legacy';
  const isMedicare = getOrvStatus(root);
  if (getCaregiverStatus(root)) return isMedicare ? 'delegate' : 'caregiver';
  return isMedicare ? 'nuv' : 'digital';
}

type Entries = readonly SideMenuEntry[];

const CHAT: SideMenuEntry = { id: 'chat', active: false, screen: 'chatView', icon: 'headset', chevron: true };

/** One without an id is none: nothing says what it is. */
const known = <Entry extends SideMenuEntry | SideMenuSection>(entries: readonly Entry[]): Entry[] =>
  entries
    .filter(({ id }) => id)
    .map(entry => (entry.subMenus ? { ...entry, subMenus: known(entry.subMenus) } : entry));

const leadsOn = ({ screen, subMenus }: SideMenuSection) => Boolean(screen || subMenus?.length);

const withEntries =
  (id: string, change: (entries: Entries) => Entries) =>
  (section: SideMenuSection): SideMenuSection =>
    section.id === id ? { ...section, subMenus: [...change(section.subMenus ?? [])] } : section;

/** The entries that the member has chosen as shortcuts, in the order of these. */
const inOrderOf = (preferences: readonly { key: string }[]) => (entries: Entries) =>
  preferences.length ? preferences.flatMap(({ key }) => entries.find(({ id }) => id === key) ?? []) : entries;

/** The sections of the side menu, as the platform of the member's plan has them; null while there are none. */
export const getMenuItems = createSelector(
  [
    (root: object) => settings.read(root).sideMenu?.data,
    (root: object) => dashboard.read(root).dashboardPrefs?.data,
    (root: object) => dashboard.read(root).config?.data?.navigation,
    (root: object) => getCurrentSelectedContract(root)?.segment,
    getRoute,
    getGuardianStatus,
  ],
  (received, preferences = [], navigation = [], segment = '', route, isRepresentative) => {
    const offered = known(received ?? []);
    if (!offered.some(leadsOn)) return null;
    // Whoever speaks for a member by law has no pages of the plan, here as on the home.
    const sections = isRepresentative ? offered.filter(({ id }) => id !== 'menu') : offered;
    if (route === 'digital') {
      const isSmallGroup = segment.includes('Small Group');
      const isOffered = ({ id }: SideMenuEntry) => !(isSmallGroup && id === '3rdPartyApps');
      return sections.map(withEntries('support', entries => entries.filter(isOffered)));
    }
    if (route !== 'legacy') return sections;
    const hasChat = navigation.some(({ key }) => key === 'chatView');
    return sections
      .map(withEntries('menu', inOrderOf(preferences)))
      .map(withEntries('support', entries => (hasChat ? [...entries, CHAT] : entries)));
  },
);
