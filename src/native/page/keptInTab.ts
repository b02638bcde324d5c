/** Only browsers load the app anew while it is in use. */
export const keepInTab = (_kept: object | null) => {};
export const readInTab = <Kept extends object>(): Kept | null => null;
