import { useEffect, useEffectEvent } from 'react';
import { AppState, Linking, Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { showAlert } from '@/components/showAlert';
import { appVersion } from '@/native/device';
import type { UpdateAnswer } from '@/services/member/session';
import { login } from '@/session/login';
import { useTexts } from '@/session/texts';
import { isPellar } from '@/themes/brand';

const updateCheck = {
  app: isPellar ? 'pellar' : 'calveraVaska',
  platform: Platform.OS,
  appVersion,
} as const;

/** Asks whether this version still works, and says so again whenever the member comes back to the app. */
export function useAppUpgrade() {
  const dispatch = useDispatch();
  const texts = useTexts('general');
  const answer = useSelector((root: object) => login.read(root).postUpdate);
  const check = () => {
    dispatch(login.actions.postUpdateRequest(updateCheck));
  };

  const openStore = async ({ appStoreURL }: UpdateAnswer) => {
    if (!(await Linking.canOpenURL(appStoreURL))) return;
    await Linking.openURL(appStoreURL);
    check();
  };
  const tell = useEffectEvent(() => {
    if (answer?.forceUpdate)
      showAlert({
        title: texts.forceUpdateHeader,
        message: texts.forceUpdateMsg,
        buttons: [{ title: texts.forceUpdateOK, onPress: () => void openStore(answer) }],
        dismissable: false,
      });
    if (answer?.downtime)
      showAlert({
        title: texts.downtimeMsgHeader,
        message: texts.downtimeMsg,
        buttons: [{ title: texts.forceUpdateOK }],
      });
  });
  const ask = useEffectEvent(check);

  useEffect(() => ask(), []);
  useEffect(() => {
    if (answer) tell();
  }, [answer]);
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => state === 'active' && tell());
    return () => listener.remove();
  }, []);
}
