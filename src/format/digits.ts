/** What is left of a number once its blanks, points and brackets are gone. */
export const digitsOf = (text = '') => text.replace(/\D/g, '');
