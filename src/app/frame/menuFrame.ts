/** What lies beside the screen on a phone can't be reached until it slides in. */
export const menuFrame = { flex: 1 };
