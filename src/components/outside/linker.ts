import { Linking } from 'react-native';
import { mayDial } from '@/native/device/dialler';
import { wordsForLog } from '@/native/page/errorWords';
import { isTablet } from '@/themes/metrics';
import { type Alert, showAlert } from '../feedback/showAlert';

/** Other devices only show numbers to read. */
export const isPhone = mayDial && !isTablet;

export const linker = {
  /** Opens the phone's dialler with an address such as "tel:711". If that isn't possible, shows `apology`. */
  async callPhoneNumber(written: string, apology: Alert) {
    // With these characters, older iPhones take the number for a file.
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
