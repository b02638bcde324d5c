import { Linking } from 'react-native';
import { mayDial } from '@/native/device/dialler';
import { wordsForLog } from '@/native/page/errorWords';
import { isTablet } from '@/themes/metrics';
import { type Alert, showAlert } from '../feedback/showAlert';

/** Elsewhere a number is there to read. */
export const isPhone = mayDial && !isTablet;

export const linker = {
  /** Opens the phone's dialler with an address such as "tel:711". Whoever can't call is told. */
  async callPhoneNumber(written: string, apology: Alert) {
    // With these in it, an older iPhone takes the number for a file.
    const address = written.replace(/[()\s]/g, '');
    try {
      if (await Linking.canOpenURL(address)) return void (await Linking.openURL(address));
      console.warn(`[Linker][callPhoneNumber] Phone: [${address}] is not supported`);
    } catch (error) {
      console.warn('[Linker][callPhoneNumber]', wordsForLog(error, String(error)));
    }
    showAlert(apology);
  },
};
