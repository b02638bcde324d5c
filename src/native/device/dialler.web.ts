/** Computers have a mouse. Browsers reveal no more than that. */
export const mayDial = globalThis.matchMedia?.('(hover: none) and (pointer: coarse)').matches ?? false;
