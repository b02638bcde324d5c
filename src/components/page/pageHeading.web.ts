/** The element around a page and its header, possibly with something next to it, such as a map. */
export function pageAround(main: HTMLElement) {
  let page = main.parentElement;
  while (page && !page.querySelector('header')) page = page.parentElement;
  return page ?? main;
}

export const headerOf = (main: HTMLElement) => pageAround(main).querySelector<HTMLElement>('header h1');

/** Without a level, the text isn't a heading. */
function setLevel(text: HTMLElement | null | undefined, level: 1 | 2 | undefined) {
  text?.setAttribute('role', level ? 'heading' : 'presentation');
  if (level) text?.setAttribute('aria-level', `${level}`);
  // Focusable elements need a role, so this one must not stay focusable.
  else for (const name of ['aria-level', 'tabindex']) text?.removeAttribute(name);
}

const GROUPS = '[role=radiogroup], [role=group]';
let ids = 0;

/** Groups of choices without a name are named after the question above them. */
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
 * A page has one title: its own heading or, without one, the text of its header. Anything else that looks
 * like a title becomes a heading below it.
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

/** By the ID of a field, browsers would store what is typed there, and offer it to the next person. */
const CONTROLS = 'input, textarea, [role=button], [role=link], [role=tab], button, a, [aria-hidden=true]';
/** With more than this, it is a section of its own. */
const MOST_LINES = 6;

/** Screen readers start at the title, and would miss an emergency number or a denied claim above it. */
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
