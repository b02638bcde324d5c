/*
 * Shows a switch only while a user ID is saved, so it is drawn as on and can only be used to
 * forget the ID. Once the stored setting is cleared, the selector makes the component render
 * nothing.
 */
import { useSelector, useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { forgetUserId } from '@/session/deviceSignIn';
import { settings } from '@/session/settings';
import { SwitchRow } from '../form/SwitchRow';

/** Makes the device forget the saved user ID. The sign-in page offers to save it. */
export function SavedUserIdSwitch() {
  const store = useStore();
  const { rememberUserId } = useTexts('login');
  const isSaved = useSelector((root: object) => settings.read(root).saveUserIdStored);
  if (!isSaved) return null;

  const forget = async () => {
    sendEvent('login scenario', 'disabling save user id', 'disabling save user id for the app');
    await forgetUserId(store);
  };
  return <SwitchRow title={rememberUserId} isOn onChange={forget} />;
}
