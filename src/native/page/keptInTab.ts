/** Only browsers load the app anew while it is in use. */
export const keepInTab = (_name: string, _kept: unknown) => {};
export const readInTab = <Kept>(_name: string): Kept | null => null;
