import { isJustNow, type PressPlace } from './pressPlace';

const BUTTONS = 'button, a, [role]';

/** Held weakly: a button of a closed page would keep all of that page in memory, also after a sign-out. */
let last: { button?: WeakRef<Element>; at: number } | undefined;

const note = ({ target }: Event) => {
  const button = target instanceof Element ? target.closest(BUTTONS) : null;
  last = { button: button ? new WeakRef(button) : undefined, at: Date.now() };
};
for (const event of ['pointerup', 'keydown', 'keyup'])
  document.addEventListener(event, note, { capture: true, passive: true });

/** Where in the window the member has just pressed, by finger, mouse or key. */
export function lastPress(): PressPlace | undefined {
  const button = last && isJustNow(last.at) ? last.button?.deref() : undefined;
  if (!button?.isConnected) return undefined;
  const { left, width, bottom } = button.getBoundingClientRect();
  return { x: left + width / 2, y: bottom };
}
