import { NavigationService } from '@/navigation/NavigationService';

/** Lets the member choose another plan or person. Until they have, everything stays as it is. */
export const switchAccount = () =>
  NavigationService.navigate('interstitial', { accountSwitching: `switch_${Math.random()}` });
