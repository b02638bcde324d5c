/** The header and what it is for, perhaps beside something else, such as a map. */
export function pageAround(main: HTMLElement) {
  let page = main.parentElement;
  while (page && !page.querySelector('header')) page = page.parentElement;
  return page ?? main;
}

export const headerOf = (main: HTMLElement) => pageAround(main).querySelector<HTMLElement>('header h1');

/** Without a level it is no heading. */
function setLevel(text: HTMLElement | null | undefined, level: 1 | 2 | undefined) {
  text?.setAttribute('role', level ? 'heading' : 'presentation');
  if (level) text?.setAttribute('aria-level', `${level}`);
  // What can take the focus has to be something.
  else for (const name of ['aria-level', 'tabindex']) text?.removeAttribute(name);
}

const GROUPS = '[role=radiogroup], [role=group]';
let ids = 0;

/** Choices that have no name of their own answer the question that stands above them. */
function nameGroups(main: HTMLElement) {
  const isNamed = (group: HTMLElement) =>
    group.ariaLabel || document.getElementById(group.getAttribute('aria-labelledby') ?? '');
  const unnamed = [...main.querySelectorAll<HTMLElement>(GROUPS)].filter(group => !isNamed(group));
  if (!unnamed.length) return;
  const headings = [...pageAround(main).querySelectorAll<HTMLElement>('h1, h2, h3')];
  for (const group of unnamed) {
    const isAbove = (heading: HTMLElement) =>
      group.compareDocumentPosition(heading) & Node.DOCUMENT_POSITION_PRECEDING;
    const question = headings.findLast(isAbove);
    if (!question) continue;
    question.id ||= `question-${++ids}`;
    group.setAttribute('aria-labelledby', question.id);
  }
}

/**
 * A page has one title: the heading of its own or, without one, what its header says. Others that look like titles are
 * headings below it.
 */
export function findHeading(main: HTMLElement) {
  const [own, ...others] = main.querySelectorAll<HTMLElement>('h1');
  const header = headerOf(main);
  setLevel(own, 1);
  for (const other of others) setLevel(other, 2);
  setLevel(header, own ? undefined : 1);
  nameGroups(main);
  return own ?? header ?? undefined;
}

export const wordsOf = (heading: HTMLElement | null | undefined) => heading?.textContent ?? '';

const CONTROLS = '[role=button], [role=link], [role=tab], button, a, [aria-hidden=true]';
/** More than that is a part of its own. */
const MOST_LINES = 6;

/** Who begins at the title would miss what stands above it: where to call in an emergency, or that a claim was denied. */
function tellWhatStandsAbove(heading: HTMLElement) {
  const texts = [...(heading.closest('[role=main]')?.querySelectorAll<HTMLElement>('[dir=auto]') ?? [])];
  const above = texts.slice(0, texts.indexOf(heading)).filter(text => !text.closest(CONTROLS));
  if (!above.length || above.length > MOST_LINES) return heading.removeAttribute('aria-describedby');
  for (const text of above) text.id ||= `above-${++ids}`;
  heading.setAttribute('aria-describedby', above.map(({ id }) => id).join(' '));
}

export function focusHeading(heading: HTMLElement | undefined) {
  if (!heading) return;
  tellWhatStandsAbove(heading);
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
}
