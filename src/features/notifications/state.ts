import * as services from '@/services/byRoute/notifications';
import type { NotificationList, NotificationRecord } from '@/services/member/notifications';
import { type Envelope, type ServiceResponse, saysSomething } from '@/services/response';
import { flow } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';

interface ShownList {
  messages: readonly NotificationRecord[] | null;
  notReadCount: number | null;
  count: number | null;
}

type Listed = ServiceResponse<Envelope<NotificationList | undefined>>;

const isReadable = ({ title, cardContent }: NotificationRecord) => Boolean(title || cardContent);

/** A list of which nobody can read anything doesn't say that there is nothing. */
const tellsList = ({ ok, data }: Listed) => {
  const messages = data?.data?.messages;
  return ok && saysSomething(data?.data) && (!messages?.length || messages.some(isReadable));
};

const listOf = ({ data }: Listed): ShownList => ({
  messages: data?.data?.messages?.filter(isReadable) || null,
  notReadCount: data?.data?.notReadCount || null,
  count: data?.data?.count || null,
});

/** What the plan has sent to the member's phone, kept as a list. */
export const notifications = makeSlice(
  'notifications',
  {
    saves: ['notification', 'notReadCount', 'count'],
    state: {
      notification: null as readonly NotificationRecord[] | null,
      notReadCount: null as number | null,
      count: null as number | null,
    },
    calls: {
      getNotification: {
        request: 'getNotificationRequest',
        success: 'getNotificationSuccess',
        failure: 'getNotificationFailure',
        keys: ['fetching', null, 'error'],
        service: services.getNotification,
        passes: tellsList,
        gives: listOf,
      },
      postArchive: {
        request: 'postArchive',
        success: 'postArchiveSuccess',
        failure: 'postArchiveFailure',
        keys: ['postArchiveFetching', 'postArchiveSuccessData', 'error'],
        service: services.postArchive,
        writes: 'sets',
      },
      postMessageActivity: {
        request: 'postMessageActivityRequest',
        success: 'postMessageActivitySuccess',
        failure: 'postMessageActivityFailure',
        keys: [null, null, null],
        service: services.postMessageActivity,
        sideBySide: true,
        gives: 'nothing',
      },
      postFCMToken: {
        request: 'postFcmTokenRequest',
        success: 'postFcmTokenSuccess',
        failure: 'postFcmTokenFailure',
        keys: [null, null, null],
        service: services.postFCMToken,
        writes: 'sets',
      },
    },
  },
  {
    getNotificationSuccess: ({ messages, ...counts }: ShownList) => ({ notification: messages, ...counts }),
    deleteNotification: 'notification',
    /** The member looks at the list: its news is none any more. */
    markAllRead: (isRead: boolean) => (isRead ? { notReadCount: null } : {}),
  },
);

/** This device as a place that push messages reach. The address stays when the member leaves. */
export const pushDevice = makeSlice(
  'Notification',
  {
    holds: 'device',
    state: {
      FCMToken: null as string | null,
      /** The address still has to be registered for whoever is signed in. */
      fcmTokenFlag: false,
      /** The member pressed a push message, and nobody has followed it yet. */
      openedFromTray: false,
      /** The conversation that it told of. */
      openedCase: null as string | null,
      /** How many messages came while the app was open. */
      arrivals: 0,
      /** Which generation of the home is open: they differ in what a push message means to them. */
      home: null as string | null,
    },
    calls: {},
    shared: ['postFcmTokenFailure'],
  },
  {
    /** For each time a home opens. */
    receivePush: 'home',
    changeFcmToken: (token: string, { FCMToken }) =>
      token === FCMToken ? {} : { FCMToken: token, fcmTokenFlag: true },
    localTokenFlag: 'fcmTokenFlag',
    onOpenedFromTray: 'openedFromTray',
    changeOpenedCase: 'openedCase',
    countArrival: (_payload: undefined, { arrivals }) => ({ arrivals: arrivals + 1 }),
    postFcmTokenFailure: () => ({ fcmTokenFlag: true }),
    resetMember: (_occasion: unknown, { FCMToken }) => ({
      fcmTokenFlag: FCMToken !== null,
      openedFromTray: false,
      openedCase: null,
    }),
  },
);

export const isSecondBrandsHome = (root: object) => pushDevice.read(root).home === 'digital';

flow(pushDevice.actions.receivePush, async (_home, tools) => {
  const { listenForMember } = await import('./listenForMember');
  listenForMember(tools);
  return undefined;
});

/** What was pressed away leaves the app's icon, unread letters stay on it. */
flow(notifications.actions.markAllRead, async (_isRead, { getState }) => {
  const { messages } = await import('@/features/messages/state');
  const { showBadge } = await import('@/native/device/push');
  await showBadge(messages.read(getState()).unreadCountProp ?? 0);
  return undefined;
});
