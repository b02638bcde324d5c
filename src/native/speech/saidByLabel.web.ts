/** Browsers give the words inside a choice as its value, and they would be heard twice. */
export const saidByLabel: object = { 'aria-hidden': true };
