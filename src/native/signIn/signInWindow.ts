/** The name of the window with the provider's page. */
export const WINDOW = 'signIn';
export const FEATURES = {};

/** Phones close it when the answer comes. */
export function closeWindow() {}
