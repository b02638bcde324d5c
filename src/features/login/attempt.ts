/**
 * One for the whole app: another page, or the next press, ends it. An Android that draws its pages anew behind the
 * provider's doesn't.
 */
let endLast = () => {};

export const endAttempt = () => endLast();

/** `giveUp` is called when it ends before `finish`: whoever is at the screen by then must not be let in. */
export function beginAttempt(giveUp: () => void) {
  endLast();
  let isOver = false;
  const end = () => {
    isOver = true;
    giveUp();
  };
  endLast = end;
  return {
    isOver: () => isOver,
    finish() {
      if (endLast === end) endLast = () => {};
    },
  };
}
