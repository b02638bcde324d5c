let isPressed = false;
let waiting: (() => void)[] = [];

const begin = () => {
  isPressed = true;
};
const end = () => {
  isPressed = false;
  const acts = waiting;
  waiting = [];
  setTimeout(() => {
    for (const act of acts) act();
  });
};
window.addEventListener('pointerdown', begin, { capture: true });
for (const name of ['pointerup', 'pointercancel']) window.addEventListener(name, end, { capture: true });

/**
 * Browsers send a press to what lies under it as it ends. What moves the page because somebody has left a field waits
 * until then: else the button that they went for is gone from under their finger.
 */
export function afterPress(act: () => void) {
  if (isPressed) waiting.push(act);
  else setTimeout(act);
}
