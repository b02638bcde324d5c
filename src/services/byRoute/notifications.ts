import { notificationOperations as newer } from '../member/notifications';
import { olderNotificationOperations as older } from '../older/notifications';
import type { Operation } from '../operation';
import { byRoute } from '../platform';

const olderOnLegacy = <O extends Operation>(legacy: O, digital: O) =>
  byRoute({ legacy, digital, U65: digital });

export const getNotification = olderOnLegacy(older.getNotification, newer.getNotification);
export const postArchive = olderOnLegacy(older.postArchive, newer.getArchiveMessages);
export const postMessageActivity = olderOnLegacy(older.postMessageActivity, newer.getNotifyMessagesActivity);
export const postFCMToken = olderOnLegacy(older.postFCMToken, newer.getRegisterDevice);
