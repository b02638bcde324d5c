/** Where in the window something was pressed, in points. */
export interface PressPlace {
  x: number;
  /** Below what was pressed. */
  y: number;
}

/** Milliseconds within which a press opens something. What comes later was on its way by itself. */
const SOON = 500;

export const isJustNow = (time: number) => Date.now() - time < SOON;
