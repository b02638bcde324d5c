import { createSelector } from 'reselect';
import { dashboard } from '@/member/dashboard';
import { getCaregiverStatus, getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { getGuardianStatus } from '@/member/plan/memberFlags';
import type { SideMenuEntry, SideMenuSection } from '@/services/member/sideMenu';
import { getRoute } from '@/services/platform';
import { settings } from '@/session/settings';

/** The back end's name for the kind of member. Members with Medicare are "nuv", and their caregivers are "delegate". */
export function getAppId(root: object): 'legacy' | 'delegate' | 'caregiver' | 'nuv' | 'digital' {
  if (getRoute() !== 'digital') return 'legacy';
  const isMedicare = getOrvStatus(root);
  if (getCaregiverStatus(root)) return isMedicare ? 'delegate' : 'caregiver';
  return isMedicare ? 'nuv' : 'digital';
}

type Entries = readonly SideMenuEntry[];

const CHAT: SideMenuEntry = { id: 'chat', active: false, screen: 'chatView', icon: 'headset', chevron: true };

/** Leaves out entries without an id, because it's unknown what they are. */
const known = <Entry extends SideMenuEntry | SideMenuSection>(entries: readonly Entry[]): Entry[] =>
  entries
    .filter(({ id }) => id)
    .map(entry => (entry.subMenus ? { ...entry, subMenus: known(entry.subMenus) } : entry));

const leadsOn = ({ screen, subMenus }: SideMenuSection) => Boolean(screen || subMenus?.length);

const withEntries =
  (id: string, change: (entries: Entries) => Entries) =>
  (section: SideMenuSection): SideMenuSection =>
    section.id === id ? { ...section, subMenus: [...change(section.subMenus ?? [])] } : section;

/** Sorts and filters the entries by the shortcuts that the member has chosen. */
const inOrderOf = (preferences: readonly { key: string }[]) => (entries: Entries) =>
  preferences.length ? preferences.flatMap(({ key }) => entries.find(({ id }) => id === key) ?? []) : entries;

/** The sections of the side menu, which depend on the plan's platform. Null if there are none. */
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
    // Legal representatives can't open the plan's pages. The home does the same.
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
