/** A text has no label in browsers. Their screen readers spell what stands there on demand. */
export const spelled = (_value: string): object => ({});
