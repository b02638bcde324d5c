let choices = 0;

/**
 * Returns a function that says whether this is still the member's latest choice, on any page. Answers to older choices
 * must be ignored.
 */
export function beginChoice() {
  choices += 1;
  const own = choices;
  return () => own === choices;
}
