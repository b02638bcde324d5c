/** The name of this page in the log. */
export const STEP = 'SOS_STEP4_TRIAGE';

/** The event for the main button, which depends on the number of estimates. */
export const submitEvent = (count: number) =>
  count === 2 || count === 3 ? `COMPARE_${count}_ESTIMATES` : 'VIEW_ESTIMATE';
