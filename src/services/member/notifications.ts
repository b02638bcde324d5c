/*
 * Describes the requests for push notifications: registering a device, listing messages, archiving
 * them and reporting a click on one. Each is a POST whose body is picked by field name, so a
 * property added to a request type is not sent until its name is also added to the operation's
 * list.
 */
import { eachGiven, eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('member');

export interface NotificationRecord {
  messageId: string;
  title?: string;
  cardContent?: string;
  sendDate?: string;
  link?: {
    type: 'webview' | 'native' | 'href' | string;
    name: string;
    /** The conversation that the notification is about, if it opens the messages. */
    caseId?: string;
  };
}

/**
 * The list can also be requested with undefined in place of this object, as its only field is
 * optional.
 */
export interface NotificationListRequest {
  isCvk?: boolean;
}

export interface NotificationList {
  messages: NotificationRecord[];
  /**
   * Counted separately from `count`, so the number of unread messages need not be worked out from
   * `messages`.
   */
  notReadCount: number;
  count: number;
}

export interface NotificationArchiveRequest {
  messageId: string;
  /**
   * Required together with `messageId`, so a caller marking everything as read still has to pass
   * an id.
   */
  markAllRead: boolean;
  isCvk?: boolean;
}

export interface NotificationActivity {
  messageId: string;
  activity: 'click';
  url: string;
  isCvk?: boolean;
}

/** Tells the back end where to send the member's push notifications. */
export interface DeviceRegistration {
  /**
   * Null is allowed here, and registration names "" as the fallback for the fields it lists.
   */
  hccId?: string | null;
  pushOptIn?: boolean;
  memberId?: string | null;
  manufacturer?: string | null;
  deviceName?: string | null;
  model?: string;
  deviceId?: string;
  locale?: string;
  os?: string;
  osId?: string;
  osVersion?: string;
  appVersion?: string;
  token?: string;
  segment?: string | null;
  isCvk?: boolean;
}

export const notificationOperations = {
  getNotification: post<NotificationListRequest | undefined, Envelope<NotificationList>>(
    '/mobile/notify/messages?{tx}',
    eachSent('isCvk'),
  ),
  getArchiveMessages: post<NotificationArchiveRequest, unknown>(
    '/mobile/notify/archive?{tx}',
    eachSent('messageId', 'markAllRead', 'isCvk'),
  ),
  getNotifyMessagesActivity: post<NotificationActivity, unknown>(
    '/mobile/notify/activity?{tx}',
    eachSent('messageId', 'activity', 'url', 'isCvk'),
  ),
  getRegisterDevice: post<DeviceRegistration, unknown>(
    '/mobile/notify/register?{tx}',
    eachGiven(
      '',
      'hccId',
      'pushOptIn',
      'manufacturer',
      'deviceName',
      'model',
      'deviceId',
      'locale',
      'os',
      'osId',
      'osVersion',
      'appVersion',
      'token',
      'segment',
    ),
  ),
} satisfies Record<string, Operation>;
