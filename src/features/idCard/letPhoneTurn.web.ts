/** Browsers turn as their window does. */
export function letPhoneTurn(): () => void {
  return () => {};
}
