/** Grows with the reader's text size, but no further than a tab's width: a fifth of the window. */
export const labelFont = { fontSize: 'min(0.75rem, 15px, 3.8vw)', lineHeight: 'min(1rem, 20px)' } as object;
