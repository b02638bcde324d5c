import type { CarePlanTask } from '@/services/member/carePlan';
import type { Shortcut } from '@/services/member/configuration';
import { makeSlice } from '@/slices/makeSlice';
import { careCalls } from './dashboard/careCalls';
import { configurationCalls } from './dashboard/configurationCalls';
import { contentCalls } from './dashboard/contentCalls';
import { memberCalls } from './dashboard/memberCalls';

const NO_SHORTCUTS = {
  dashboardItems: [] as readonly Shortcut[],
  addDashboardItems: [] as readonly Shortcut[],
  deleteDashboardItems: [] as readonly Shortcut[],
};

/** What the home, the tab bar and the menu of the signed-in member are made of. */
export const dashboard = makeSlice(
  'dashboard',
  {
    bearsSession: true,
    state: {
      /** A failure that any feature may raise; cleared when a feature opens. */
      serviceError: null as unknown,
      /** "451" while the signed-in delegate lacks the right to some data. */
      delegatePermissionStatus: null as '451' | null,
      /** The member acted for, while that is somebody else. */
      partyId: null as string | null,
      /** The list that the member is editing, and what they changed in it. */
      ...NO_SHORTCUTS,
      greetingText: null as string | null,
      /** Where in the carousel the card stands that is being removed. */
      deletedIdIndex: null as number | null,
      /** Cards that the member is done with. They stay away though the back end may still send them. */
      limitedDeleteArr: [] as readonly { taskId: string | null }[],
      carePlanLimitedListSuccess: [] as readonly CarePlanTask[],
      showUbypPromptFlag: true,
      userInfo: false,
      /** Which home has all its answers, and since when. */
      heldHome: null as { layout: string; since: number } | null,
    },
    calls: { ...configurationCalls, ...memberCalls, ...contentCalls, ...careCalls },
    shared: ['changeDeletedIdIndex', 'changeLimitedDeleteArr'],
  },
  {
    changeServiceError: 'serviceError',
    changeDelegatePermissionStatus: 'delegatePermissionStatus',
    changePartyIdType: 'partyId',
    changeDashboardItems: 'dashboardItems',
    changeAddDashboardItems: 'addDashboardItems',
    changeDeleteDashboardItems: 'deleteDashboardItems',
    clearShortcutData: () => NO_SHORTCUTS,
    changeGreetingText: 'greetingText',
    changeDeletedIdIndex: 'deletedIdIndex',
    changeLimitedDeleteArr: 'limitedDeleteArr',
    showUbypPrompt: 'showUbypPromptFlag',
    changeUserInfo: 'userInfo',
    changeHeldHome: 'heldHome',
    memberWrote: () => ({ heldHome: null }),
  },
);
