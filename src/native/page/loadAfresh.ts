/** A phone's app shows nothing of a page once that is closed. */
export const loadAfresh = async (_isBusy: () => boolean, _left: () => object, _over?: AbortSignal) => {};
export const loadAtRest = loadAfresh;
export const takeLeft = <Left extends object>(): Left | undefined => undefined;
