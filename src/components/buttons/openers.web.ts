/** In browsers the page itself sees which button opens something on it. */
export const useOpener = (_name: string) => ({ button: undefined, notePress: () => {} });
