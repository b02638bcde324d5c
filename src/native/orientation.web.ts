/** Browsers turn as their window does. */
export function startOrientationRules(): () => void {
  return () => {};
}
