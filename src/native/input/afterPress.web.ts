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
 * Browsers send a press to whatever is under the finger when it ends. So if leaving a field moves the page,
 * that has to wait until then, or the button would move away while it is being pressed.
 */
export function afterPress(act: () => void) {
  if (isPressed) waiting.push(act);
  else setTimeout(act);
}
