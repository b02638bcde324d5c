/** Phones have none. */
export const showAddress = (_address: string) => {};
