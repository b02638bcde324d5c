import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Tells whether another page lies over the one that this component belongs to. */
export function useIsCovered() {
  const navigation = useContext(NavigationContext);
  return () => navigation?.isFocused() === false;
}
