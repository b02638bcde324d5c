const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** A row's icon tells nothing: it only helps the eye to keep the rows apart. */
export const randomAlphabet = () => LETTERS[Math.floor(Math.random() * LETTERS.length)] ?? '';

export const randomHex = () =>
  `#${Math.floor(Math.random() * 0x1000000)
    .toString(16)
    .padStart(6, '0')}`;
