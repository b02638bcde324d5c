const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/**
 * The name for a new estimate: the first free letter and, after all have been used, A1, A2 and so on. `counter` is the
 * number of names with digits so far.
 */
export function getNextName(usedNames: readonly string[] | null | undefined, counter: number) {
  const used = new Set(usedNames);
  const isFree = (name: string) => !used.has(name);
  const letter = used.size < LETTERS.length && LETTERS.find(isFree);
  if (letter) return { name: letter, counter };
  for (let number = counter + 1; ; number++) {
    const name = LETTERS.map(first => `${first}${number}`).find(isFree);
    if (name) return { name, counter: counter + 1 };
  }
}
