/** Browsers would read the text inside a choice as its value, so it would be heard twice. */
export const saidByLabel: object = { 'aria-hidden': true };
