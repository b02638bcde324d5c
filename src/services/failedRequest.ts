/** In milliseconds. What failed earlier is not what a page complains of now. */
const RECENT = 5000;

let newest: { reference?: string; time: number } | undefined;

/** Told of each request that brought nothing. Not every row has a transaction ID. */
export function noteFailure(transactionId: string | undefined) {
  newest = { reference: transactionId?.split('-')[0], time: Date.now() };
}

/** By this beginning of its transaction ID the plan's support finds the request that has just failed. */
export const getFailureReference = () =>
  newest && Date.now() - newest.time < RECENT ? newest.reference : undefined;
