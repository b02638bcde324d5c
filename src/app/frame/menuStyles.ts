/** What lies beside the screen on a phone can't be reached until it slides in. */
export const menuFrame = { flex: 1 };

/** The drawer always slides by its own width. One that has none while it is closed is there, or gone, at once. */
export const unmovedMenu = { width: 0 };
