import { Children, isValidElement, type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { announce, saysChanges } from '@/native/announce';
import { textOf } from './markup';

type Piece = PropsWithChildren<{ value?: ReactNode }>;

/** What a text says, whatever pieces it is made of. An `HtmlViewer` has its words as a value. */
const wordsIn = (text: ReactNode): string =>
  Children.toArray(text)
    .map(piece =>
      isValidElement<Piece>(piece) ? wordsIn(piece.props.children ?? piece.props.value) : `${piece}`,
    )
    .join('');

/**
 * Says what has come onto the page, such as how something ended, to whoever can't see it. A role can't do that: screen
 * readers pass over a region that comes with its words.
 */
export function useAnnouncement(...texts: ReactNode[]) {
  const words = texts
    .map(text => textOf(wordsIn(text)))
    .filter(Boolean)
    .join('. ');
  useEffect(() => {
    if (words) announce(words);
  }, [words]);
}

/** The same for what changes in a `status`, or in another region that browsers watch by themselves. */
export const useRegionNews = (...texts: ReactNode[]) => useAnnouncement(...(saysChanges ? [] : texts));
