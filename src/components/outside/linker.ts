import { Linking } from 'react-native';
import { mayDial } from '@/native/dialler';
import { wordsForLog } from '@/native/errorWords';
import { isTablet } from '@/themes/metrics';
import { type Alert, showAlert } from '../feedback/showAlert';

/** Elsewhere a number is there to read. */
export const isPhone = mayDial && !isTablet;

export const linker = {
  /** Opens the phone's dialler with an address such as "tel:711". Whoever can't call is told. */
  async callPhoneNumber(address: string, apology: Alert) {
    try {
      if (await Linking.canOpenURL(address)) return void (await Linking.openURL(address));
      console.warn(`[Linker][callPhoneNumber] Phone: [${address}] is not supported`);
    } catch (error) {
      console.warn('[Linker][callPhoneNumber]', wordsForLog(error, String(error)));
    }
    showAlert(apology);
  },
};
