/** Phones limit the size of these labels by the text's own property. */
export const labelFont = {};
