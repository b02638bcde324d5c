/** What somebody chose, as a sentence has it. */
export const inWords = (options: readonly { label: string; selected?: boolean }[]) =>
  options
    .filter(({ selected }) => selected)
    .map(({ label }) => label)
    .join(', ');
