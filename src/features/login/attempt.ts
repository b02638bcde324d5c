/**
 * There is one attempt for the whole app. Opening another page or pressing again ends it, but an Android device that
 * recreates the pages behind the provider's page doesn't.
 */
let endLast = () => {};

export const endAttempt = () => endLast();

/**
 * `giveUp` is called if the attempt ends before `finish`. After that, nobody may be signed in, because somebody else
 * may be using the device.
 */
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
