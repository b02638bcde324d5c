import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { ModuleContext } from '@/navigation/useModule';
import { brand } from '@/themes/brand';

const FOCUS = 'focus';
const PAUSE = 50;
const TRIES = 20;

interface Place {
  name: string;
  position: number;
}

const nameOf = (element: Element) => element.ariaLabel ?? element.textContent ?? '';
const stopsIn = (main: HTMLElement) => [
  ...main.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea'),
];

/** The page may be drawn anew since then, so what had the focus is known by its name. */
function findPlace(main: HTMLElement, { name, position }: Place) {
  const stops = stopsIn(main);
  const same = stops[position];
  return same && nameOf(same) === name ? same : stops.find(stop => nameOf(stop) === name);
}

function findHeading(main: HTMLElement) {
  const heading = main.parentElement?.querySelector<HTMLElement>('h1');
  if (heading) heading.tabIndex = -1;
  return heading;
}

/** Tries for a second: the page's contents may still be on their way, or a menu closing over it. */
function takeFocus(main: HTMLElement, kept: Map<string, unknown>) {
  const place = kept.get(FOCUS) as Place | undefined;
  let tries = 0;
  const attempt = () => {
    // A window that opened with the page keeps the focus until it closes.
    if (document.querySelector('[aria-modal="true"]')) return false;
    tries += 1;
    if (main.contains(document.activeElement)) return true;
    const wanted = (place && findPlace(main, place)) ?? (place && tries < TRIES ? null : findHeading(main));
    wanted?.focus({ preventScroll: true });
    return tries >= TRIES || (wanted && document.activeElement === wanted);
  };
  if (attempt()) return () => {};
  const timer = setInterval(() => attempt() && clearInterval(timer), PAUSE);
  return () => clearInterval(timer);
}

/** A press may take away what was pressed, such as a filter taken off. The focus goes to what stands before it. */
function passFocusOn(main: HTMLElement, kept: Map<string, unknown>) {
  let focused: HTMLElement | undefined;
  const notice = ({ target }: FocusEvent) => {
    focused = target as HTMLElement;
  };
  const observer = new MutationObserver(() => {
    if (!focused || focused.isConnected || document.activeElement !== document.body) return;
    focused = undefined;
    const { position = 0 } = (kept.get(FOCUS) ?? {}) as Partial<Place>;
    stopsIn(main).slice(0, position).at(-1)?.focus({ preventScroll: true });
  });
  main.addEventListener('focusin', notice);
  observer.observe(main, { childList: true, subtree: true });
  return () => {
    main.removeEventListener('focusin', notice);
    observer.disconnect();
  };
}

function nameDocument(main: HTMLElement) {
  const title = main.parentElement?.querySelector('header h1')?.textContent;
  document.title = [title, brand.name].filter(Boolean).join(' · ');
}

/** A page that opens has the focus on its heading; one that the member comes back to, where it was. */
export function usePageFocus(main: RefObject<View | null>) {
  const navigation = useContext(NavigationContext);
  const [own] = useState(() => new Map<string, unknown>());
  const kept = useContext(ModuleContext)?.kept ?? own;

  useEffect(() => {
    const element = main.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      const position = stopsIn(element).indexOf(target as HTMLElement);
      if (position >= 0) kept.set(FOCUS, { name: nameOf(target as HTMLElement), position });
    };
    let stop = takeFocus(element, kept);
    element.addEventListener('focusin', remember);
    const stopPassing = passFocusOn(element, kept);
    const forget = navigation?.addListener('focus', () => {
      nameDocument(element);
      stop();
      stop = takeFocus(element, kept);
    });
    return () => {
      stop();
      forget?.();
      stopPassing();
      element.removeEventListener('focusin', remember);
    };
  }, [main, navigation, kept]);
  useEffect(() => {
    if (navigation?.isFocused() ?? true) nameDocument(main.current as unknown as HTMLElement);
  });
}
