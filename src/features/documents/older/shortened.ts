const MOST = 23;

/** A long name finds its document by its beginning, without what stands in parentheses. */
export const shortened = (name: string) => name.replace(/\s*\([^)]*\)\s*/g, '').slice(0, MOST);
