/** Where in the window something was pressed, in points. */
export interface PressPlace {
  x: number;
  /** Just below what was pressed. */
  y: number;
}

/** In milliseconds: what opens later than this after a press was not opened by it. */
const SOON = 500;

export const isJustNow = (time: number) => Date.now() - time < SOON;
