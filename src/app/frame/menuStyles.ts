/** On phones, what is beside the screen can't be reached until it slides in. */
export const menuFrame = { flex: 1 };

/** The drawer always slides by its own width. With no width while closed, it doesn't move at all. */
export const unmovedMenu = { width: 0 };
