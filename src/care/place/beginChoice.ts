let choices = 0;

/** Tells later whether this is still what the member chose last, on whichever page. Late answers are for nothing else. */
export function beginChoice() {
  choices += 1;
  const own = choices;
  return () => own === choices;
}
