let last = 1000;

/** Returns an ID that nothing else in the letter boxes has. */
export function newId(kind: 'conversation' | 'draft' | 'file'): string {
  last += 1;
  return `${kind[0]?.toUpperCase()}${last}`;
}
