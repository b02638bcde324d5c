/** A computer has a mouse. A browser doesn't tell more. */
export const mayDial = globalThis.matchMedia?.('(hover: none) and (pointer: coarse)').matches ?? false;
