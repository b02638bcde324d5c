import type { CarePlanTask } from '@/services/member/carePlan';
import type { Shortcut } from '@/services/member/configuration';
import type { AccountBalance } from '@/services/member/payments';
import { makeSlice } from '@/slices/makeSlice';
import { careCalls } from './dashboard/careCalls';
import { configurationCalls } from './dashboard/configurationCalls';
import { contentCalls } from './dashboard/contentCalls';
import { knownSetters, knownShortcuts, knownState } from './dashboard/knownByName';
import { memberCalls } from './dashboard/memberCalls';

/** What the home, the tab bar and the menu of the signed-in member are made of. */
export const dashboard = makeSlice(
  'dashboard',
  {
    bearsSession: true,
    state: {
      /** A failure that any feature may report. It is cleared when a feature opens. */
      serviceError: null as unknown,
      /** "451" while the signed-in delegate lacks the right to some data. */
      delegatePermissionStatus: null as '451' | null,
      /** Whom the member acts for. Only code that a plan adds sets it: here the open plan tells. */
      partyId: null as string | null,
      /** The list of shortcuts that the member is editing. */
      dashboardItems: [] as readonly Shortcut[],
      /** Cards that the member has removed. They stay hidden even if the back end sends them again. */
      limitedDeleteArr: [] as readonly { taskId: string | null }[],
      carePlanLimitedListSuccess: [] as readonly CarePlanTask[],
      showUbypPromptFlag: true,
      /** The home that has all its answers, and since when. */
      heldHome: null as { layout: string; since: number } | null,
      /** The balance from before the latest payment, whose amounts may have been paid. */
      outdatedBalance: null as AccountBalance | null,
      ...knownState,
    },
    calls: { ...configurationCalls, ...memberCalls, ...contentCalls, ...careCalls },
    shared: ['changeDeletedIdIndex', 'changeLimitedDeleteArr'],
  },
  {
    changeServiceError: 'serviceError',
    changeDelegatePermissionStatus: 'delegatePermissionStatus',
    changePartyIdType: 'partyId',
    changeDashboardItems: 'dashboardItems',
    clearShortcutData: () => ({ dashboardItems: [], ...knownShortcuts }),
    changeLimitedDeleteArr: 'limitedDeleteArr',
    showUbypPrompt: 'showUbypPromptFlag',
    changeHeldHome: 'heldHome',
    memberWrote: () => ({ heldHome: null }),
    outdateBalance: (_payload: undefined, { accountBalanceSuccess }) => ({
      outdatedBalance: accountBalanceSuccess,
    }),
    ...knownSetters,
  },
);
