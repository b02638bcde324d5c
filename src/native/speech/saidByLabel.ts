/** For the words inside something whose label says them. Phones read the label alone. */
export const saidByLabel: object = {};
