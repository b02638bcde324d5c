/** Where the presses on an estimate are counted. */
export const STEP = 'SOS_STEP4_TRIAGE';

/** What the main button does, by the number of estimates. */
export const submitEvent = (count: number) =>
  count === 2 || count === 3 ? `COMPARE_${count}_ESTIMATES` : 'VIEW_ESTIMATE';
