import { Children, isValidElement, type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { announce, saysChanges } from '@/native/speech/announce';
import { textOf } from './markup';

type Piece = PropsWithChildren<{ value?: ReactNode }>;

/** The text of an element, whatever its parts. An `HtmlViewer` has its text as `value`. */
const wordsIn = (text: ReactNode): string =>
  Children.toArray(text)
    .map(piece =>
      isValidElement<Piece>(piece) ? wordsIn(piece.props.children ?? piece.props.value) : `${piece}`,
    )
    .join('');

/** In milliseconds: the same text within this time was only drawn anew, so it isn't read out again. */
const MOMENT = 1000;
let last = '';
/** The words may be about the member, so they don't stay in the memory. */
let forgetting: ReturnType<typeof setTimeout>;

/**
 * Reads out what has appeared on the page, such as a result, for members who can't see it. A role isn't
 * enough: screen readers ignore a live region that appears together with its text.
 */
export function useAnnouncement(...texts: ReactNode[]) {
  const words = texts
    .map(text => textOf(wordsIn(text)))
    .filter(Boolean)
    .join('. ');
  useEffect(() => {
    if (!words) return;
    if (words !== last) announce(words);
    last = words;
    clearTimeout(forgetting);
    forgetting = setTimeout(() => {
      last = '';
    }, MOMENT);
  }, [words]);
}

/** The same for changes in a `status`, or in another live region, which browsers read out themselves. */
export const useRegionNews = (...texts: ReactNode[]) => useAnnouncement(...(saysChanges ? [] : texts));
