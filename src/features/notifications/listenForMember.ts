import { dashboard } from '@/member/dashboard';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getLanguageContent } from '@/member/texts';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';
import { startPush } from '@/native/device/push';
import { NavigationService } from '@/navigation/NavigationService';
import { openSideMenu } from '@/navigation/SideMenuContext';
import { isPlanEntered } from '@/session/settings';
import type { FlowTools } from '@/slices/flowMiddleware';
import { registerDevice } from './registerDevice';
import { isSecondBrandsHome, notifications, pushDevice } from './state';

type Tools = Pick<FlowTools, 'dispatch' | 'getState'>;

const { changeFcmToken, changeOpenedCase, countArrival, onOpenedFromTray } = pushDevice.actions;

/** Messages are between the plan and its member. */
const mayReadMessages = (root: object) => !getCaregiverStatus(root);

/** Leads the member who pressed a push message to the conversation that it told of, or to the list that explains it. */
function followPress({ dispatch, getState }: Tools) {
  const { openedFromTray, openedCase } = pushDevice.read(getState());
  if (!openedFromTray || !isPlanEntered(getState())) return;
  // The menu opens at its notifications, and notes that the press was followed.
  if (isSecondBrandsHome(getState())) return openSideMenu();
  dispatch(onOpenedFromTray(false));
  dispatch(changeOpenedCase(null));
  if (openedCase && mayReadMessages(getState())) {
    NavigationService.navigate('messageCenter', { caseId: openedCase });
    return;
  }
  dispatch(notifications.actions.getNotificationRequest({ isCvk: true }));
  NavigationService.navigate('pushNotifications');
}

/** Whatever came may be an answer: the tab tells of it, and an open conversation looks for it. */
function noteArrival({ dispatch, getState }: Tools) {
  if (!isPlanEntered(getState()) || !mayReadMessages(getState())) return;
  dispatch(dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES));
  dispatch(countArrival());
}

/** Registers the device for who is signed in, and follows a message that was pressed before. */
export function listenForMember(tools: Tools) {
  const { dispatch } = tools;
  const register = () => registerDevice(tools);
  followPress(tools);
  void register();
  void startPush({
    name: getLanguageContent(tools.getState()).tabBar.messages,
    onToken: token => {
      dispatch(changeFcmToken(token));
      void register();
    },
    onPress: caseId => {
      dispatch(changeOpenedCase(caseId ?? null));
      dispatch(onOpenedFromTray(true));
      followPress(tools);
    },
    onArrival: () => noteArrival(tools),
  });
}
