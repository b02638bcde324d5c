import { Linking } from 'react-native';

export interface Place {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
}

/** Phones open their own maps at this address, everything else a page. */
const directions = 'https://maps.apple.com/?daddr=';

/** Shows the way to a place. */
export function handleMaps({ addressLine1, addressLine2, city, state, zipCode }: Place) {
  const destination = [addressLine1, addressLine2, city, state, zipCode].filter(Boolean).join(' ');
  if (destination) Linking.openURL(directions + encodeURIComponent(destination)).catch(() => {});
}
