import type { Operation } from './operation';

/** Which generation of back end and screens serves the member. */
export type Route = 'legacy' | 'digital' | 'U65';

let route: Route = 'legacy';

export const getRoute = () => route;
export const setRoute = (next: Route) => {
  route = next;
};

/**
 * For calls that different back ends answer. Without an operation for the current route nothing is sent, which counts
 * as a failure.
 */
export const byRoute =
  <O extends Operation>(operations: Partial<Record<Route, O>>) =>
  (): O | undefined =>
    operations[route];
