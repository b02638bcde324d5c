/** How many cards were drawn since the last progress bar: on this visit, or on earlier ones. */
let drawn = 0;

/** Each round of cards, one for every limit of the plan, ends with a card that has a progress bar. */
export function endsRound(limits: number): boolean {
  drawn += 1;
  if (drawn < limits) return false;
  drawn = 0;
  return true;
}
