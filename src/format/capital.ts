/** With a capital at its start: "spouse" as "Spouse". */
export const capital = (text: string | null | undefined) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
