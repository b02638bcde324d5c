let reference: string | undefined;

/** Told of each request that brought a page nothing. Not every row has a transaction ID. */
export function noteFailure(transactionId: string | undefined) {
  reference = transactionId?.split('-')[0];
}

/** By this beginning of its transaction ID the plan's support finds the newest failure in the logs. */
export const getFailureReference = () => reference;
