/** Browsers know the window of the provider's page by this name. */
export const WINDOW = 'signIn';

/** Phones close it with the answer. */
export function closeWindow() {}
