import { type RefObject, useContext, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import { giveBackTo, readFrom, takePressed } from '../buttons/openers';
import { PageContext } from '../page/PageContext';

/**
 * For a field: if a press opens a form within a page, a phone's screen reader moves to its first field, and
 * back to the button when the form closes.
 */
export function useOpenedField(field: RefObject<HostInstance | null>) {
  const isPageHere = useContext(PageContext);
  useEffect(() => {
    // On a new page, the screen reader starts at the top.
    const opener = isPageHere?.current ? takePressed() : undefined;
    if (!opener) return;
    readFrom(field);
    return () => {
      if (isPageHere?.current) giveBackTo(opener);
    };
  }, [isPageHere, field]);
}
