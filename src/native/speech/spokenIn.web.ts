/** Not as a property: the first screen would have to wait until the language's writing direction is known. */
export const spokenIn = (language?: string): object =>
  language ? { ref: (words: HTMLElement | null) => words?.setAttribute('lang', language) } : {};
