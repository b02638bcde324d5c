/** For text inside something whose label already contains it. Phones read only the label. */
export const saidByLabel: object = {};
