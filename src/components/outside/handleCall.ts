import { Linking } from 'react-native';
import { isTablet } from '@/themes/metrics';
import { showAlert } from '../feedback/showAlert';

/** Dials on a phone, however the number is written. A tablet shows the number with this advice, when there is one. */
export function handleCall(number: string, onTablet?: { message: string; close: string }) {
  if (isTablet && onTablet)
    showAlert({
      title: number,
      message: onTablet.message,
      buttons: [{ title: onTablet.close }],
      dismissable: false,
    });
  else Linking.openURL(`tel:${number.replace(/[()\s-]/g, '')}`).catch(() => {});
}
