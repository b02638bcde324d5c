import type { Shortcut } from '@/services/member/configuration';

// What other software of the plan knows by name, while no page of this app uses it. Nothing new belongs here.

export const knownShortcuts = {
  addDashboardItems: [] as readonly Shortcut[],
  deleteDashboardItems: [] as readonly Shortcut[],
};

export const knownState = {
  ...knownShortcuts,
  greetingText: null as string | null,
  /** Where in the carousel the card stands that is being removed. */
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
