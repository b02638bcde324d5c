import type { Operation } from './operation';

/** The generation of back end and screens that serves the member. */
export type Route = 'legacy' | 'digital' | 'U65';

let route: Route = 'legacy';

export const getRoute = () => route;
export const setRoute = (next: Route) => {
  route = next;
};

/**
 * For calls that several back ends answer. If the current route has no operation, nothing is sent, and the
 * call counts as failed.
 */
export const byRoute =
  <O extends Operation>(operations: Partial<Record<Route, O>>) =>
  (): O | undefined =>
    operations[route];
