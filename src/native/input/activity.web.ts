import type { ViewProps } from 'react-native';

const NOTED = 'noteduse';
const EVENTS = ['pointerdown', 'click', 'keydown', 'input', 'wheel', 'focusin', NOTED] as const;

/** For what causes none of these events here, such as the use of an iframe or scrolling with a screen reader. */
export const noteActivity = () => document.dispatchEvent(new Event(NOTED));

/**
 * A window takes the focus when it opens, and a page when it draws anew what had the focus, as at midnight, whether
 * somebody is there or not.
 */
const isByItself = (event: Event) =>
  event instanceof FocusEvent &&
  (event.relatedTarget === null ||
    (event.target instanceof Element && event.target.closest('[aria-modal=true]') !== null));

/** Reports every press, everything that is typed or dictated, scrolling, and every move of the focus. */
export function onActivity(listener: () => void) {
  const hear = (event: Event) => {
    if (!isByItself(event)) listener();
  };
  for (const event of EVENTS) document.addEventListener(event, hear, { capture: true, passive: true });
  return () => {
    for (const event of EVENTS) document.removeEventListener(event, hear, { capture: true });
  };
}

export const activityProps: ViewProps = {};
