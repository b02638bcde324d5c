import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import type { ViewInstance } from 'react-native';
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
  /** The heading of its page. */
  heading: string;
  /** The page had no heading of its own. */
  isInHeader: boolean;
}

/** Includes what is between the header and the page, such as the tabs that opened it. */
function isOnPage(main: HTMLElement) {
  const { activeElement } = document;
  return pageAround(main).contains(activeElement) && !activeElement?.closest('header');
}

/** Tries for a second, because the page may still be loading, or a menu may be closing over it. */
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
    // The page may have news since then, such as how a payment ended. Its own heading may still be loading.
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
 * Reacts to changes while the member is on the page. A new heading says how something went, so it is read
 * out. What a press opens gets the focus, and returns it to its button. If a press removes the pressed
 * element itself, such as a filter, the focus moves to the element before it.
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
  // The heading already has the focus, and is often drawn anew once the page has loaded.
  let focused = page.querySelector<HTMLElement>(':focus') ?? undefined;
  const openers = followOpeners(main);

  const remember = ({ target }: FocusEvent) => {
    focused = target as HTMLElement;
    const place = placeOf(main, focused);
    const isInHeader = !main.contains(heading ?? null);
    if (place.position >= 0) kept.set(FOCUS, { ...place, heading: words, isInHeader } satisfies LastPlace);
  };
  /** Where the focus moves when something opens, closes or removes the focused element. */
  const findNext = (changes: readonly MutationRecord[], isLost: boolean) => {
    const opener = openers.takeClosed();
    const button = isLost && opener && findPlace(main, opener);
    if (button) return button;
    const opened = openers.findOpened(changes, opener);
    if (opened && [document.body, opened.button].includes(document.activeElement as HTMLElement))
      return opened.field;
    if (!isLost) return undefined;
    // The button may have another name now.
    if (opener) return stopsIn(main)[opener.position];
    const place = kept.get(FOCUS) as LastPlace | undefined;
    return place && (findPlace(main, place) ?? stopsIn(main).slice(0, place.position).at(-1));
  };
  const react = (changes: readonly MutationRecord[]) => {
    // If this page is covered and has no header, it would use the header of the page above it.
    if (!isShown()) {
      [heading, words] = [undefined, ''];
      return;
    }
    const [before, wordsBefore] = [heading, words];
    // When a header stops being a heading, it loses the focus too.
    const active = document.activeElement;
    heading = findHeading(main);
    words = wordsOf(heading);
    name(words);
    const isLost = active === document.body && focused !== undefined && !focused.isConnected;
    // Reset it before the next element takes the focus, because that may be removed too.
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

/** Puts the focus on a new page's heading, or back to its last place when the member returns to a page. */
export function usePageFocus(main: RefObject<ViewInstance | null>) {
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
