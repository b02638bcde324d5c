import type { Store } from '@reduxjs/toolkit';
import { startPush } from '@/native/push';
import { NavigationService } from '@/navigation/NavigationService';
import { settings } from '@/session/settings';
import { registerDevice } from './registerDevice';
import { notifications, pushDevice } from './state';

const { changeFcmToken, onOpenedFromTray } = pushDevice.actions;

/** Leads the member who pressed a push message to the list that explains it. */
function followPress({ dispatch, getState }: Store<object>) {
  if (!pushDevice.read(getState()).openedFromTray || !settings.read(getState()).initialized) return;
  dispatch(onOpenedFromTray(false));
  dispatch(notifications.actions.getNotificationRequest({ isCvk: true }));
  NavigationService.open('pushNotifications');
}

/** Each time the home opens: the device registers for its member, and a press that came before is followed. */
export function receivePush(store: Store<object>) {
  const { dispatch, getState } = store;
  const register = () => registerDevice(dispatch, getState);
  followPress(store);
  void register();
  void startPush({
    onToken: token => {
      dispatch(changeFcmToken(token));
      void register();
    },
    onPress: () => {
      dispatch(onOpenedFromTray(true));
      followPress(store);
    },
  });
}
