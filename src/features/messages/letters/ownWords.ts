/** Removes the details that a report adds to the member's own letter for the plan's staff. */
export const ownWords = (text: string | null | undefined) =>
  text?.replace(/[\s;]*;\s*Incident Number:[^<]*/, '');
