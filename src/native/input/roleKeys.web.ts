/**
 * Makes everything that can be pressed work with the keyboard. Browsers do that only for their own elements,
 * but most of ours are known by their ARIA role.
 */

/** React Native for the web already handles Enter for these. */
const PRESSED_BY_SPACE = ['checkbox', 'combobox', 'radio', 'switch', 'tab'];

/** The groups in which the arrow keys move. */
const GROUPS = new Map([
  ['radio', '[role=radiogroup]'],
  ['tab', '[role=tablist]'],
]);

const ARROWS = new Map([
  ['ArrowUp', -1],
  ['ArrowLeft', -1],
  ['ArrowDown', 1],
  ['ArrowRight', 1],
]);

const isOwnElement = (target: HTMLElement) => /^(A|BUTTON|INPUT|TEXTAREA|SELECT)$/.test(target.tagName);

function press(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const role = target.getAttribute?.('role') ?? '';
  const presses =
    role === 'link' ? event.key === 'Enter' : event.key === ' ' && PRESSED_BY_SPACE.includes(role);
  if (!presses || isOwnElement(target)) return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) target.click();
}

function move(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const role = target.getAttribute?.('role') ?? '';
  const whole = target.closest?.(GROUPS.get(role) ?? 'none');
  const step = ARROWS.get(event.key);
  // A calendar handles the arrow keys itself.
  if (!step || !whole || event.defaultPrevented) return;
  event.preventDefault();
  const all = [...whole.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)];
  const next = all.at((all.indexOf(target) + step) % all.length);
  next?.focus();
  // A tab isn't selected at once, because it may first have to load its page.
  if (role !== 'radio' || next?.dataset.choosesByPress) return;
  next?.click();
  // The focus returns here, so that the arrow keys also get past a choice that opens a field.
  queueMicrotask(() => next?.focus());
}

// `press` runs before the element's own handler, which would take some of these keys; `move` runs after it.
document.addEventListener('keydown', press, { capture: true });
document.addEventListener('keydown', move);
