/** On phones, a prop of the text limits the size of these labels. */
export const labelFont = {};
