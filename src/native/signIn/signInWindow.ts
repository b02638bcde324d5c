/** The name of the window with the provider's page. */
export const WINDOW = 'signIn';

/** Phones open nobody else's. */
export function markWindow(_state: string) {}

/** Phones close it when the answer comes. */
export function closeWindow() {}
