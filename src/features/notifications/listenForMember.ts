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

/** Messages are only for the member. */
const mayReadMessages = (root: object) => !getCaregiverStatus(root);

/**
 * After the member has pressed a push message, opens the conversation that it is about, or the list of notifications.
 */
function followPress({ dispatch, getState }: Tools) {
  const { openedFromTray, openedCase } = pushDevice.read(getState());
  if (!openedFromTray || !isPlanEntered(getState())) return;
  // The menu opens at its notifications, and clears the flag itself.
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

/**
 * Any push message may mean that the plan has replied, so the tab's badge is updated and open conversations check for
 * new letters.
 */
function noteArrival({ dispatch, getState }: Tools) {
  if (!isPlanEntered(getState()) || !mayReadMessages(getState())) return;
  dispatch(dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES));
  dispatch(countArrival());
}

/** Registers the device for the signed-in member, and opens a message that was pressed earlier. */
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
