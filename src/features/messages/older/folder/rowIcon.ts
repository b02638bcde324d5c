const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** The icon of a row is random. It only helps to tell the rows apart. */
export const randomAlphabet = () => LETTERS[Math.floor(Math.random() * LETTERS.length)] ?? '';

export const randomHex = () =>
  `#${Math.floor(Math.random() * 0x1000000)
    .toString(16)
    .padStart(6, '0')}`;
