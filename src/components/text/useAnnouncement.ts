import { Children, isValidElement, type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { announce, saysChanges } from '@/native/speech/announce';
import { textOf } from './markup';

type Piece = PropsWithChildren<{ value?: ReactNode }>;

/** What a text says, whatever pieces it is made of. An `HtmlViewer` has its words as a value. */
const wordsIn = (text: ReactNode): string =>
  Children.toArray(text)
    .map(piece =>
      isValidElement<Piece>(piece) ? wordsIn(piece.props.children ?? piece.props.value) : `${piece}`,
    )
    .join('');

/** Milliseconds within which nobody has heard the words and acted on them: they are drawn anew, not said again. */
const MOMENT = 1000;
let last = { words: '', at: 0 };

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
    if (!words) return;
    const isSaid = words === last.words && Date.now() - last.at < MOMENT;
    last = { words, at: Date.now() };
    if (!isSaid) announce(words);
  }, [words]);
}

/** The same for what changes in a `status`, or in another region that browsers watch by themselves. */
export const useRegionNews = (...texts: ReactNode[]) => useAnnouncement(...(saysChanges ? [] : texts));
