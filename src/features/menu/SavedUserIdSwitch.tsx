import { useDispatch, useSelector } from 'react-redux';
import { SwitchRow } from '@/components/SwitchRow';
import { disableSaveUsrID } from '@/native/biometricAuthentication';
import { sendEvent } from '@/services/analytics';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { useTexts } from '@/session/texts';

/** Lets the device forget who signs in here. The sign-in itself offers to remember it. */
export function SavedUserIdSwitch() {
  const dispatch = useDispatch();
  const { rememberUserId } = useTexts('login');
  const isSaved = useSelector((root: object) => settings.read(root).saveUserIdStored);
  if (!isSaved) return null;

  const forget = async () => {
    sendEvent('login scenario', 'disabling save user id', 'disabling save user id for the app');
    await disableSaveUsrID();
    dispatch(settings.actions.changeSaveUserIdEnabled(false));
    dispatch(settings.actions.changeSaveUserIdStored(false));
    dispatch(login.actions.changeUserName(null));
  };
  return <SwitchRow title={rememberUserId} isOn onChange={forget} />;
}
