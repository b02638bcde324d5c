import type { Shortcut } from '@/services/member/configuration';

// Names that other software of the plan uses, but no page of this app. Add nothing new here.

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
