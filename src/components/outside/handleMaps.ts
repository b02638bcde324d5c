import { Linking } from 'react-native';
import { directionsTo } from '@/native/device/directions';

export interface Place {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
}

/** Opens directions to a place. */
export function handleMaps({ addressLine1, addressLine2, city, state, zipCode }: Place) {
  const destination = [addressLine1, addressLine2, city, state, zipCode].filter(Boolean).join(' ');
  if (destination) Linking.openURL(directionsTo(destination)).catch(() => {});
}
