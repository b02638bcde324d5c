import { Children, isValidElement, type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { announce } from '@/native/announce';

/** What a text says, whatever pieces it is made of. */
const wordsIn = (text: ReactNode): string =>
  Children.toArray(text)
    .map(piece => (isValidElement<PropsWithChildren>(piece) ? wordsIn(piece.props.children) : `${piece}`))
    .join('');

/**
 * Says what has come onto the page, such as how something ended, to whoever can't see it. A role can't do that: screen
 * readers pass over a region that comes with its words.
 */
export function useAnnouncement(...texts: ReactNode[]) {
  const words = texts.map(wordsIn).filter(Boolean).join('. ');
  useEffect(() => {
    if (words) announce(words);
  }, [words]);
}
