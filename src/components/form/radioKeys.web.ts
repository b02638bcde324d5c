/**
 * Lets the keyboard work a group of radio buttons in a browser: an arrow moves the focus and
 * chooses at once, and the space bar, with step 0, chooses the focused one.
 */
const STEPS = new Map([
  ['ArrowUp', -1],
  ['ArrowLeft', -1],
  [' ', 0],
  ['ArrowDown', 1],
  ['ArrowRight', 1],
]);

/** The Tab key stops at one choice; from there the arrows choose. */
export const radioKeys = (isStop: boolean): object => ({
  tabIndex: isStop ? 0 : -1,
  onKeyDown: (event: KeyboardEvent) => {
    const step = STEPS.get(event.key);
    const radio = event.currentTarget as HTMLElement;
    const group = radio.closest('[role=radiogroup]');
    if (step === undefined || !group) return;
    // Keeps the page from scrolling. Other keys have returned before this.
    event.preventDefault();
    const radios = [...group.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])')];
    // Wraps at both ends: of three, 2 + 1 gives 0, and -1 is the last one for `at`.
    const next = radios.at((radios.indexOf(radio) + step) % radios.length);
    next?.focus();
    next?.click();
  },
});
