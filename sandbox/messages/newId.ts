let last = 1000;

/** Nothing in the letter boxes has the id of something else. */
export function newId(kind: 'conversation' | 'draft' | 'file'): string {
  last += 1;
  return `${kind[0]?.toUpperCase()}${last}`;
}
