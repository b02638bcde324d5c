import { Linking } from 'react-native';
import { type Alert, showAlert } from '../feedback/showAlert';

export const linker = {
  /** Opens the phone's dialler with an address such as "tel:711". Whoever can't call is told. */
  async callPhoneNumber(address: string, apology: Alert) {
    try {
      if (await Linking.canOpenURL(address)) return void (await Linking.openURL(address));
      console.warn(`[Linker][callPhoneNumber] Phone: [${address}] is not supported`);
    } catch (error) {
      console.warn('[Linker][callPhoneNumber]', error);
    }
    showAlert(apology);
  },
};
