/**
 * What the keys do, for everything that can be pressed: browsers know it of their own elements only, and here most is
 * known by its role.
 */

/** Enter presses these already. */
const PRESSED_BY_SPACE = ['checkbox', 'combobox', 'radio', 'switch', 'tab'];

/** The groups that the arrows lead through. */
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
  // A calendar has arrows of its own.
  if (!step || !whole || event.defaultPrevented) return;
  event.preventDefault();
  const all = [...whole.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)];
  const next = all.at((all.indexOf(target) + step) % all.length);
  next?.focus();
  // A tab may have to load its page first.
  if (role !== 'radio' || next?.dataset.choosesByPress) return;
  next?.click();
  // The arrows lead on from there, also past a choice that opens a field.
  queueMicrotask(() => next?.focus());
}

// Before the element hears of it, which would take half of these keys for its own; and after.
document.addEventListener('keydown', press, { capture: true });
document.addEventListener('keydown', move);
