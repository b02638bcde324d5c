/** The number of cards rendered since the last progress bar, including earlier visits. */
let drawn = 0;

/** The last card of each round, which has one card for every limit of the plan, gets a progress bar. */
export function endsRound(limits: number): boolean {
  drawn += 1;
  if (drawn < limits) return false;
  drawn = 0;
  return true;
}
