import { type ComponentType, useEffect, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each component has properties of its own
type AnyComponent = ComponentType<any>;

/** Fetches the code of a component. */
export type Load = () => Promise<{ default: AnyComponent }>;

/** Both are missing while the code is loading. */
interface Arrival {
  Part?: AnyComponent;
  hasFailed?: boolean;
}

/** Components that have loaded: from then on they show at once. */
const arrived = new WeakMap<Load, AnyComponent>();

/** For a component whose code was loaded together with what leads to it, so that it opens at once. */
export const atHand = (component: AnyComponent, load: Load) => void arrived.set(load, component);

/**
 * A component whose code is loaded when it is first drawn. After a failure it can be tried again, which
 * `React.lazy` doesn't allow.
 */
export function useCode(load: Load, onFailure?: (error: unknown) => void) {
  const [arrival, setArrival] = useState<Arrival>({ Part: arrived.get(load) });
  useEffect(() => {
    if (arrival.Part || arrival.hasFailed) return;
    let isCurrent = true;
    const settle = (next: Arrival) => isCurrent && setArrival(next);
    // Another component may have loaded it since this one was first drawn.
    const known = arrived.get(load);
    if (known) return void settle({ Part: known });
    load().then(
      ({ default: component }) => {
        arrived.set(load, component);
        settle({ Part: component });
      },
      (error: unknown) => {
        onFailure?.(error);
        settle({ hasFailed: true });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [load, arrival, onFailure]);
  return { ...arrival, retry: () => setArrival({}) };
}
