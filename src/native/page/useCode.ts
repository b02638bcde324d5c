import { type ComponentType, useEffect, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each component has properties of its own
type AnyComponent = ComponentType<any>;

/** Fetches the code of a component. */
export type Load = () => Promise<{ default: AnyComponent }>;

/** Neither of them while the code is on its way. */
interface Arrival {
  Part?: AnyComponent;
  hasFailed?: boolean;
}

/** What has come so far: it shows at once from then on. */
const arrived = new WeakMap<Load, AnyComponent>();

/** For a component whose code has come with what leads to it: it opens at once. */
export const atHand = (component: AnyComponent, load: Load) => void arrived.set(load, component);

/**
 * A component whose code comes when it is first drawn. Without a connection it can be tried again, which `React.lazy`
 * can't.
 */
export function useCode(load: Load, onFailure?: (error: unknown) => void) {
  const [arrival, setArrival] = useState<Arrival>({ Part: arrived.get(load) });
  useEffect(() => {
    if (arrival.Part || arrival.hasFailed) return;
    let isCurrent = true;
    const settle = (next: Arrival) => isCurrent && setArrival(next);
    // It may have come for another one since this one was drawn.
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
