const MOST = 23;

/** Shortens a long name for the search: its beginning, without anything in parentheses. */
export const shortened = (name: string) => name.replace(/\s*\([^)]*\)\s*/g, '').slice(0, MOST);
