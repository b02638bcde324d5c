import { isJustNow, type PressPlace } from './pressPlace';

const BUTTONS = 'button, a, [role]';

let last: { button: Element | null; at: number } | undefined;

const note = ({ target }: Event) => {
  last = { button: target instanceof Element ? target.closest(BUTTONS) : null, at: Date.now() };
};
for (const event of ['pointerup', 'keydown', 'keyup'])
  document.addEventListener(event, note, { capture: true, passive: true });

/** Where in the window the member has just pressed, by finger, mouse or key. */
export function lastPress(): PressPlace | undefined {
  if (!last?.button?.isConnected || !isJustNow(last.at)) return undefined;
  const { left, width, bottom } = last.button.getBoundingClientRect();
  return { x: left + width / 2, y: bottom };
}
