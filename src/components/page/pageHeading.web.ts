/** The header and what it is for, perhaps beside something else, such as a map. */
export function pageAround(main: HTMLElement) {
  let page = main.parentElement;
  while (page && !page.querySelector('header')) page = page.parentElement;
  return page ?? main;
}

/**
 * A page has one title: the heading of its own or, without one, what its header says. Others that look like titles are
 * headings below it.
 */
export function findHeading(main: HTMLElement) {
  const [own, ...others] = main.querySelectorAll<HTMLElement>('h1');
  const header = pageAround(main).querySelector<HTMLElement>('header h1');
  own?.setAttribute('aria-level', '1');
  for (const other of others) other.setAttribute('aria-level', '2');
  header?.setAttribute('role', own ? 'presentation' : 'heading');
  return own ?? header ?? undefined;
}

export const wordsOf = (heading: HTMLElement | undefined) => heading?.textContent ?? '';

export function focusHeading(heading: HTMLElement | undefined) {
  if (!heading) return;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
}
