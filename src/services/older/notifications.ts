import type {
  DeviceRegistration,
  NotificationActivity,
  NotificationArchiveRequest,
  NotificationList,
  NotificationListRequest,
} from '../member/notifications';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('older');

export const olderNotificationOperations = {
  getNotification: post<NotificationListRequest | undefined, Envelope<NotificationList>>(
    '/member/notifications',
    'request',
  ),
  postArchive: post<NotificationArchiveRequest, unknown>('/member/notifications/archive', 'request'),
  postMessageActivity: post<NotificationActivity, unknown>('/member/notifications/activity', 'request'),
  postFCMToken: post<DeviceRegistration, unknown>('/member/notifications/register', 'request'),
} satisfies Record<string, Operation>;
