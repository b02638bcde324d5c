import { startPush } from '@/native/push';
import { NavigationService } from '@/navigation/NavigationService';
import { settings } from '@/session/settings';
import type { FlowTools } from '@/slices/flowMiddleware';
import { registerDevice } from './registerDevice';
import { notifications, pushDevice } from './state';

type Tools = Pick<FlowTools, 'dispatch' | 'getState'>;

const { changeFcmToken, onOpenedFromTray } = pushDevice.actions;

/** Leads the member who pressed a push message to the list that explains it. */
function followPress({ dispatch, getState }: Tools) {
  if (!pushDevice.read(getState()).openedFromTray || !settings.read(getState()).initialized) return;
  dispatch(onOpenedFromTray(false));
  dispatch(notifications.actions.getNotificationRequest({ isCvk: true }));
  NavigationService.open('pushNotifications');
}

/** Registers the device for who is signed in, and follows a message that was pressed before. */
export function listenForMember(tools: Tools) {
  const { dispatch } = tools;
  const register = () => registerDevice(tools);
  followPress(tools);
  void register();
  void startPush({
    onToken: token => {
      dispatch(changeFcmToken(token));
      void register();
    },
    onPress: () => {
      dispatch(onOpenedFromTray(true));
      followPress(tools);
    },
  });
}
