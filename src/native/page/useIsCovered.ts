import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The returned function tells whether another page covers the one that this component is on. */
export function useIsCovered() {
  const navigation = useContext(NavigationContext);
  return () => navigation?.isFocused() === false;
}
