/*
 * Works on the DOM elements behind the views: moves the focus, sorts by place in the page, and
 * tells whether a view is hidden or inert.
 */
import type { Focusable } from './takeFocus';

const elementOf = (view: Focusable | null) => view as unknown as HTMLElement;

export const takeFocus = (view: Focusable) => elementOf(view).focus();

export const inPageOrder = <Placed>(all: readonly Placed[], viewOf: (one: Placed) => Focusable | null) =>
  [...all].sort((one, other) => {
    // The result is a set of bits: an element inside the first one gives 20 (16 + 4), so the outer
    // one comes first.
    const place = elementOf(viewOf(one)).compareDocumentPosition(elementOf(viewOf(other)));
    return place & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1;
  });

export const isBehind = (view: Focusable) =>
  Boolean(elementOf(view).closest('[aria-hidden=true], [inert]')) || !elementOf(view).checkVisibility();
