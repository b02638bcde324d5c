/** Starts a text with a capital: "spouse" becomes "Spouse". */
export const capital = (text: string | null | undefined) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
