import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useStore } from 'react-redux';
import { getLanguageContent } from '@/member/texts';
import { announce } from '@/native/speech/announce';
import { ModuleContext } from '@/navigation/useModule';
import { nameDocument } from './nameDocument.web';
import { followOpeners } from './openers.web';
import { findHeading, focusHeading, headerOf, pageAround, wordsOf } from './pageHeading.web';
import { endsForm, findPlace, type Place, placeOf, stopsIn } from './stops.web';

const FOCUS = 'focus';
const PAUSE = 50;
const TRIES = 20;

interface LastPlace extends Place {
  /** Of the page that it is on. */
  heading: string;
  /** The page had none of its own. */
  isInHeader: boolean;
}

/** Also on what stands between header and page, such as the tabs that have opened this one. */
function isOnPage(main: HTMLElement) {
  const { activeElement } = document;
  return pageAround(main).contains(activeElement) && !activeElement?.closest('header');
}

/** Tries for a second: the page's contents may still be on their way, or a menu closing over it. */
function takeFocus(main: HTMLElement, place: LastPlace | undefined) {
  let tries = 0;
  const attempt = () => {
    // A window that opened with the page keeps the focus until it closes.
    if (document.querySelector('[aria-modal="true"]')) return false;
    tries += 1;
    if (isOnPage(main)) return true;
    const heading = findHeading(main);
    const found = place && findPlace(main, place);
    const isFilledIn = found !== undefined && endsForm(main, found);
    const known = isFilledIn ? undefined : found;
    // The page may tell something new since then, such as how a payment ended. Its own heading may still be on its way.
    const isThere = place?.isInHeader || main.contains(heading ?? null);
    const isNew = isThere && wordsOf(heading) !== place?.heading;
    if (known) known.focus({ preventScroll: true });
    else if (!place || isNew || isFilledIn || tries === TRIES) focusHeading(heading);
    return tries >= TRIES || document.activeElement === (known ?? heading);
  };
  if (attempt()) return () => {};
  const timer = setInterval(() => attempt() && clearInterval(timer), PAUSE);
  return () => clearInterval(timer);
}

/**
 * What stands on a page changes while the member is there. A new heading tells how something went, so it is said. What a
 * press opens has the focus, and its button gets it back. And a press may take away what was pressed, such as a filter
 * taken off: the focus goes to what stands before it.
 */
function follow(
  main: HTMLElement,
  kept: Map<string, unknown>,
  isShown: () => boolean,
  name: (words: string) => void,
) {
  let heading = findHeading(main);
  let words = wordsOf(heading);
  const page = pageAround(main);
  // The heading has it already, and is often drawn anew with what the page was waiting for.
  let focused = page.querySelector<HTMLElement>(':focus') ?? undefined;
  const openers = followOpeners(main);

  const remember = ({ target }: FocusEvent) => {
    focused = target as HTMLElement;
    const place = placeOf(main, focused);
    const isInHeader = !main.contains(heading ?? null);
    if (place.position >= 0) kept.set(FOCUS, { ...place, heading: words, isInHeader } satisfies LastPlace);
  };
  /** Where the focus goes as something opens, closes or takes it away. */
  const findNext = (changes: readonly MutationRecord[], isLost: boolean) => {
    const opener = openers.takeClosed();
    const button = isLost && opener && findPlace(main, opener);
    if (button) return button;
    const opened = openers.findOpened(changes, opener);
    if (opened && [document.body, opened.button].includes(document.activeElement as HTMLElement))
      return opened.field;
    if (!isLost) return undefined;
    // The button may be called something else now.
    if (opener) return stopsIn(main)[opener.position];
    const place = kept.get(FOCUS) as LastPlace | undefined;
    return place && (findPlace(main, place) ?? stopsIn(main).slice(0, place.position).at(-1));
  };
  const react = (changes: readonly MutationRecord[]) => {
    // A page without a header of its own would take the one of the page above it for its own.
    if (!isShown()) {
      [heading, words] = [undefined, ''];
      return;
    }
    const [before, wordsBefore] = [heading, words];
    // A header that is no heading any more loses the focus too.
    const active = document.activeElement;
    heading = findHeading(main);
    words = wordsOf(heading);
    name(words);
    const isLost = active === document.body && focused !== undefined && !focused.isConnected;
    // Before something else gets it: that may go away too.
    if (isLost) focused = undefined;
    const next = findNext(changes, isLost);
    if (heading !== before && (isLost || active === before)) focusHeading(heading);
    else if (next) next.focus({ preventScroll: !next.matches('input, textarea') });
    else if (isLost) focusHeading(heading);
    else if (words !== wordsBefore && wordsBefore) announce(words);
  };
  const observer = new MutationObserver(react);
  page.addEventListener('focusin', remember);
  observer.observe(page, { childList: true, subtree: true, characterData: true });
  return () => {
    page.removeEventListener('focusin', remember);
    openers.stop();
    observer.disconnect();
  };
}

/** A page that opens has the focus on its heading; one that the member comes back to, where it was. */
export function usePageFocus(main: RefObject<View | null>) {
  const { getState } = useStore<object>();
  const navigation = useContext(NavigationContext);
  const [own] = useState(() => new Map<string, unknown>());
  const kept = useContext(ModuleContext)?.kept ?? own;

  useEffect(() => {
    const element = main.current as unknown as HTMLElement;
    const isShown = () => navigation?.isFocused() ?? true;
    const name = (words: string) =>
      nameDocument([wordsOf(headerOf(element)), words], getLanguageContent(getState()));
    let stop = () => {};
    const arrive = () => {
      stop();
      name(wordsOf(findHeading(element)));
      stop = takeFocus(element, kept.get(FOCUS) as LastPlace | undefined);
    };
    if (isShown()) arrive();
    const stopFollowing = follow(element, kept, isShown, name);
    const forget = navigation?.addListener('focus', arrive);
    return () => {
      stop();
      stopFollowing();
      forget?.();
    };
  }, [main, navigation, kept, getState]);
}
