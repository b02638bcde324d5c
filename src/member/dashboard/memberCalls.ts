import { dashboardOperations, type ShortcutChanges } from '@/services/member/dashboard';
import { type ConversationPage, messageOperations } from '@/services/member/messages';
import { paymentOperations } from '@/services/member/payments';
import { savingsOperations } from '@/services/member/savings';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { paymentFailure } from '../payments/paymentFailure';
import { readBalance } from '../payments/premiums';
import { wordlessFailure } from './answers';

const getDashboardPreferencesRequest = creatorOf<{ partyId: string | null }>(
  'GET_DASHBOARD_PREFERENCES_REQUEST',
);

/** What belongs to the member personally: photo, shortcuts, unread messages, balances. */
export const memberCalls = {
  getProfileImage: {
    request: 'profileImageRequest',
    success: 'profileImageSuccess',
    failure: 'profileImageFailure',
    keys: ['profileImageFetching', 'profileImage', 'profileImageError'],
    service: dashboardOperations.getProfileImage,
    // Back ends without a photo may answer with a record instead.
    gives: ({ data }): string => (typeof data === 'string' ? data : ''),
    fails: wordlessFailure,
    raisesServiceError: true,
  },
  getDashboardPreferences: {
    request: 'getDashboardPreferencesRequest',
    success: 'getDashboardPreferencesSuccess',
    failure: 'getDashboardPreferencesFailure',
    keys: ['dashboardPrefFetching', 'dashboardPrefs', 'dashboardPrefError'],
    service: dashboardOperations.getDashboardPreferences,
    fails: wordlessFailure,
    raisesServiceError: true,
  },
  updateShortCuts: {
    request: 'updateShortCutsRequest',
    success: 'updateShortCutsSuccess',
    failure: 'updateShortCutsFailure',
    keys: ['updateShortCutsFetching', 'updateShortCutsSuccess', 'updateShortCutsError'],
    service: dashboardOperations.postDashboardPreferences,
    writes: 'sets',
    after: (_answer, { partyId }: ShortcutChanges) => [getDashboardPreferencesRequest({ partyId })],
    fails: wordlessFailure,
    raisesServiceError: true,
  },
  getBadgeCount: {
    request: 'getBadgesRequest',
    success: 'getBadgesSuccess',
    failure: 'getBadgesFailure',
    keys: ['badgesFetching', 'badgesSuccess', 'badgesError'],
    service: dashboardOperations.getBadges,
    fails: wordlessFailure,
    raisesServiceError: true,
  },
  getMessageCenterNotification: {
    request: 'actionMessageCenterNotificationRequest',
    success: 'actionMessageCenterNotificationSuccess',
    failure: 'actionMessageCenterNotificationFailure',
    keys: [
      'messageCenterNotificationFetching',
      'messageCenterNotificationSuccess',
      'messageCenterNotificationFailure',
      'messageCenterNotificationRequest',
    ],
    service: messageOperations.getMessageCenterNotification,
    // "Error" tells the tab bar that it is unknown whether there are new messages.
    passes: () => true,
    gives: ({ ok, data }): { data: Partial<ConversationPage> } | 'Error' => (ok && data) || 'Error',
  },
  accountBalanceRequest: {
    request: 'accountBalanceRequest',
    success: 'accountBalanceSuccess',
    failure: 'accountBalanceFailure',
    keys: ['accountBalanceFetching', 'accountBalanceSuccess', 'accountBalanceError'],
    service: paymentOperations.getAccountBalances,
    passes: '200',
    gives: readBalance,
    fails: paymentFailure,
    retries: { times: 3, when: ({ status, data }) => status === 200 && !Object.hasOwn(Object(data), 'data') },
  },
  getHsaData: {
    request: 'hsaDataRequest',
    success: 'hsaDataSuccess',
    failure: 'hsaDataFailure',
    keys: ['hsaDataFetching', 'hsaData', 'hsaDataError'],
    service: savingsOperations.getHsaData,
    fails: wordlessFailure,
    raisesServiceError: true,
  },
} as const satisfies Record<string, Call>;
