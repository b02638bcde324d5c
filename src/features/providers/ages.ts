/** The end of an age range: "- 18 years", or in Spanish "- 18 años" or "a 18 años". */
const endOfRange = /(?:- (\d+) [ya]|a (\d+) a)/;
const startOfRange = /^(?:de )?(\d+) [ya]/;
const LAST_CHILD_AGE = 18;

const isChildAge = (match: RegExpMatchArray | null) =>
  match !== null && Number(match[1] ?? match[2]) <= LAST_CHILD_AGE;

/** Whether a provider with this age range sees adults. */
export const isAdultWellness = (ages: unknown) => !isChildAge(String(ages).match(endOfRange));

/** Whether a provider with this age range sees children. */
export function isChildWellness(ages: unknown): boolean {
  const range = String(ages);
  return (
    /^(All|Todas|Infant|Niños)/.test(range) ||
    isChildAge(range.match(endOfRange)) ||
    isChildAge(range.match(startOfRange))
  );
}
