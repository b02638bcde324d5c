import { Platform } from 'react-native';

const ADDRESSES = {
  android: 'https://www.google.com/maps/dir/?api=1&destination=',
  default: 'https://maps.apple.com/?daddr=',
};

/** At this address phones open their own maps app, and everything else a web page. */
export const directionsTo = (destination: string) =>
  Platform.select(ADDRESSES) + encodeURIComponent(destination);
