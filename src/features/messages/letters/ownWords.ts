/** A member's own letter without what a report adds to it for those who look after it. */
export const ownWords = (text: string | null | undefined) =>
  text?.replace(/[\s;]*;\s*Incident Number:[^<]*/, '');
