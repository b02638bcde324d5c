import { Platform } from 'react-native';

const ADDRESSES = {
  android: 'https://www.google.com/maps/dir/?api=1&destination=',
  default: 'https://maps.apple.com/?daddr=',
};

/** Phones open their own maps at this address, everything else a page. */
export const directionsTo = (destination: string) =>
  Platform.select(ADDRESSES) + encodeURIComponent(destination);
