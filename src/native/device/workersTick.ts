/** Phones halt apps in the background, and look at the clock when they come back. */
export const onWorkersTick = (_interval: number, _look: () => void) => () => {};
