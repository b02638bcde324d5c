/** Not as a property: for that, the first screen would wait until the direction of this language's writing is known. */
export const spokenIn = (language?: string): object =>
  language ? { ref: (words: HTMLElement | null) => words?.setAttribute('lang', language) } : {};
