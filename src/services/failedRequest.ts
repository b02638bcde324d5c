/** In milliseconds. An older failure isn't the one that a page reports now. */
const RECENT = 5000;

let newest: { reference?: string; time: number } | undefined;

/** Called for each failed request. Not every row sends a transaction id. */
export function noteFailure(transactionId: string | undefined) {
  newest = { reference: transactionId?.split('-')[0], time: Date.now() };
}

/** The start of the transaction id, by which the plan's support finds the request that has just failed. */
export const getFailureReference = () =>
  newest && Date.now() - newest.time < RECENT ? newest.reference : undefined;
