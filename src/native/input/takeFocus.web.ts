import type { Focusable } from './takeFocus';

const elementOf = (view: Focusable | null) => view as unknown as HTMLElement;

const descriptionOf = (element?: Element | null) =>
  document.getElementById(element?.getAttribute('aria-describedby') ?? '');

export const takeFocus = (view: Focusable) => elementOf(view).focus();

export function leadTo(view: Focusable, words: string) {
  const element = elementOf(view);
  const isThere = document.activeElement === element;
  element.focus();
  // The label above the field belongs to it.
  element.style.scrollMarginTop = '2rem';
  // Below a list of choices the error may be out of view. If there isn't room for both, the field is shown.
  const wordsBelow = descriptionOf(element.closest('[aria-describedby]'));
  for (const part of [wordsBelow, element]) part?.scrollIntoView({ block: 'nearest' });
  return !isThere && `${element.textContent} ${descriptionOf(element)?.textContent}`.includes(words);
}

export const inPageOrder = <Placed>(all: readonly Placed[], viewOf: (one: Placed) => Focusable | null) =>
  [...all].sort((one, other) => {
    const place = elementOf(viewOf(one)).compareDocumentPosition(elementOf(viewOf(other)));
    return place & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1;
  });

export function isBehind(view: Focusable) {
  const element = elementOf(view);
  const window = [...document.querySelectorAll('[aria-modal=true]')].at(-1);
  if (window && !window.contains(element)) return true;
  return Boolean(element.closest('[aria-hidden=true], [inert]')) || !element.checkVisibility();
}
