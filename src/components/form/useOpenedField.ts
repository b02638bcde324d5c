import { type RefObject, useContext, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import { giveBackTo, readFrom, takePressed } from '../buttons/openers';
import { PageContext } from '../page/PageContext';

/**
 * For a field: where a press opens a form within a page, a phone's screen reader goes to its first field, and back to the
 * button as it closes.
 */
export function useOpenedField(field: RefObject<HostInstance | null>) {
  const isPageHere = useContext(PageContext);
  useEffect(() => {
    // With a page of its own, the reader begins at the top.
    const opener = isPageHere?.current ? takePressed() : undefined;
    if (!opener) return;
    readFrom(field);
    return () => {
      if (isPageHere?.current) giveBackTo(opener);
    };
  }, [isPageHere, field]);
}
