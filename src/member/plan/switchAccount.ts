import { CommonActions } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';

/** Lets the member choose another plan or person. Until they have, everything stays open below the choice. */
export const switchAccount = () =>
  NavigationService.dispatch(
    CommonActions.navigate('interstitial', { accountSwitching: `switch_${Math.random()}` }),
  );
