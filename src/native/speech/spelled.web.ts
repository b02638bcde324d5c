/** In browsers, text has no label. Their screen readers can spell it on demand. */
export const spelled = (_value: string): object => ({});
