import { createSelector } from 'reselect';
import { fullName, shortName } from '@/format/people';
import { dashboard } from '@/member/dashboard';
import { isNews } from '@/member/links/navigationItems';
import { deviceRecord } from '@/native/device/device';
import { isUnread } from './conversations';
import { messages } from './state';

/** Records in the format for pickers. */
const named = <Item extends object>(items: readonly Item[] = [], nameOf: (item: Item) => string) =>
  items.map(item => ({ ...item, title: nameOf(item), value: nameOf(item), label: nameOf(item) }));

const plans = (root: object) => messages.read(root).planInfoSuccess?.data;
const topics = (root: object) => messages.read(root).messageTopicsSuccess;

export const getPlanInfor = createSelector([plans], found =>
  named(found?.activeContracts, ({ planName }) => planName),
);

export const getInactivePlanInfor = createSelector([plans], found =>
  named(found?.inactiveContracts, ({ planName }) => planName),
);

export const getTopics = createSelector([topics], found =>
  named(found?.data, ({ gnInkeTskTypeName }) => gnInkeTskTypeName),
);

/** The number of unread conversations in the inbox. Until the back end has sent it, the loaded ones are counted. */
export const getUnreadCount = (root: object) => {
  const { unreadCountProp, savedConversations } = messages.read(root);
  return unreadCountProp ?? savedConversations.filter(({ message }) => isUnread(message)).length;
};

type Plan = ReturnType<typeof getPlanInfor>[number];

/** The people on a plan whom a message can be about. */
export const peopleOn = (plan?: Pick<Plan, 'relationships'>) =>
  named(plan?.relationships, shortName).map(person => ({
    ...person,
    label: fullName(person),
  }));

/** The topic for requesting the tax form. */
export const getTaxStatementsTopic = (root: object) =>
  topics(root)?.topics?.find(({ gnInkeTskTypeName }) => gnInkeTskTypeName === 'Request My 1095-B Tax Form');

/** The plan's announcements, without those for other phones. */
export const getAlertContent = createSelector(
  [(root: object) => dashboard.read(root).dashboardContentSuccess?.data?.alerts],
  alerts =>
    deviceRecord.os === 'ios' ? alerts?.filter(({ id }) => !id?.startsWith('android-specific-')) : alerts,
);

/** How many of them are from the last 90 days. */
export const countRecentAlerts = (root: object) => getAlertContent(root)?.filter(isNews).length ?? 0;
