let isReached = true;

/** Told how each request ended. */
export function noteReach(problem: string | null | undefined) {
  if (problem !== 'CANCEL_ERROR') isReached = problem !== 'NETWORK_ERROR' && problem !== 'CONNECTION_ERROR';
}

/** Whether the last request came through at all. Where it did, the member's own connection is not to blame. */
export const wasPlanReached = () => isReached;
