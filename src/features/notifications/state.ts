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

/** If none of the entries is readable, the answer counts as a failure and not as an empty list. */
const tellsList = ({ ok, data }: Listed) => {
  const messages = data?.data?.messages;
  return ok && saysSomething(data?.data) && (!messages?.length || messages.some(isReadable));
};

const listOf = ({ data }: Listed): ShownList => ({
  messages: data?.data?.messages?.filter(isReadable) || null,
  notReadCount: data?.data?.notReadCount || null,
  count: data?.data?.count || null,
});

/** The list of notifications that the plan has sent to the member's phone. */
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
    /** The member is viewing the list, so nothing in it is new any more. */
    markAllRead: (isRead: boolean) => (isRead ? { notReadCount: null } : {}),
  },
);

/** This device as a recipient of push messages. Its address is kept when the member signs out. */
export const pushDevice = makeSlice(
  'Notification',
  {
    holds: 'device',
    state: {
      FCMToken: null as string | null,
      /** The address must still be registered for the signed-in member. */
      fcmTokenFlag: false,
      /** The member has pressed a push message that hasn't been opened yet. */
      openedFromTray: false,
      /** The conversation that the pressed message is about. */
      openedCase: null as string | null,
      /** The number of messages that arrived while the app was open. */
      arrivals: 0,
      /** The generation of the open home, which determines what a push message opens. */
      home: null as string | null,
    },
    calls: {},
    shared: ['postFcmTokenFailure'],
  },
  {
    /** Dispatched each time a home opens. */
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

/** Read notifications no longer count on the app's icon, but unread letters do. */
flow(notifications.actions.markAllRead, async (_isRead, { getState }) => {
  const { messages } = await import('@/features/messages/state');
  const { showBadge } = await import('@/native/device/push');
  await showBadge(messages.read(getState()).unreadCountProp ?? 0);
  return undefined;
});
