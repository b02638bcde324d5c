import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Whether to show a row of the home. One that turns out to have nothing to say stays until the member leaves the page,
 * because the links below would move under their finger.
 */
export function useStaysShown(hasToSay: boolean) {
  const isOpen = useIsFocused();
  const [wasShown, setShown] = useState(hasToSay);
  const isShown = hasToSay || (wasShown && isOpen);
  if (isShown !== wasShown) setShown(isShown);
  return isShown;
}
