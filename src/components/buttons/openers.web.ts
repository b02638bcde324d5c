/** In browsers, the page itself knows which button has opened something. */
export const useOpener = (_name: string) => ({ button: undefined, notePress: () => {} });
