/** Phones have no address bar. */
export const showAddress = (_address: string) => {};
