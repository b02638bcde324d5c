import type { Shortcut } from '@/services/member/configuration';

// Names for code that a plan adds to the app: no page here uses them. Add nothing new here.

export const knownShortcuts = {
  addDashboardItems: [] as readonly Shortcut[],
  deleteDashboardItems: [] as readonly Shortcut[],
};

export const knownState = {
  ...knownShortcuts,
  greetingText: null as string | null,
  /** The index of the carousel card that is being removed. */
  deletedIdIndex: null as number | null,
  userInfo: false,
};

export const knownSetters = {
  changeAddDashboardItems: 'addDashboardItems',
  changeDeleteDashboardItems: 'deleteDashboardItems',
  changeGreetingText: 'greetingText',
  changeDeletedIdIndex: 'deletedIdIndex',
  changeUserInfo: 'userInfo',
} as const;
