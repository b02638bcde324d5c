/** Removes everything but the digits, such as spaces and brackets. */
export const digitsOf = (text = '') => text.replace(/\D/g, '');
