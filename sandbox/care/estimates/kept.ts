import type { Asking } from '../../answering';
import { contractOf, openDelegation, planMemory } from '../../members/openPlan';
import { seesEverybody } from '../../members/peopleSeen';
import { Memory } from '../../memory';

/** Who provides a service, and at which of their offices. */
export interface Choice {
  key: string;
  office: string;
}

export interface Estimate {
  name: string;
  setNo: number;
  /** Who needs the care: the number of a relative on the plan. Left out for the member. */
  person?: string;
  /** By the service's claim number. */
  chosen: Readonly<Record<string, Choice>>;
}

/**
 * Whoever may only look at a plan works out prices too, and leaves the member's own as they are. So does who doesn't see
 * everybody on it: what care another adult thinks of is not theirs to know.
 */
export const keptFor = (asking: Asking) =>
  openDelegation(asking)?.access === 'view' || !seesEverybody(asking)
    ? asking.memory.get(`prices for ${contractOf(asking)}`, () => new Memory())
    : planMemory(asking);

/** The estimates that a member keeps for a care path, the oldest first. */
const keptIn = (memory: Memory) => memory.get('estimates', () => new Map<string, readonly Estimate[]>());

export const estimatesOf = (memory: Memory, path: string) => keptIn(memory).get(path) ?? [];

const nextNumber = (estimates: readonly Estimate[]) =>
  Math.max(0, ...estimates.map(({ setNo }) => setNo)) + 1;

/** The estimate of this name, which begins when it is first asked for. */
export function estimateOf(memory: Memory, path: string, name: string): Estimate {
  const estimates = estimatesOf(memory, path);
  const found = estimates.find(estimate => estimate.name === name);
  if (found) return found;
  return keep(memory, path, { name, setNo: nextNumber(estimates), chosen: {} });
}

export function keep(memory: Memory, path: string, estimate: Estimate): Estimate {
  const estimates = estimatesOf(memory, path);
  const isNew = estimates.every(({ name }) => name !== estimate.name);
  keptIn(memory).set(
    path,
    isNew
      ? [...estimates, estimate]
      : estimates.map(other => (other.name === estimate.name ? estimate : other)),
  );
  return estimate;
}

export function copy(memory: Memory, path: string, from: string, to: string): Estimate {
  const { chosen } = estimateOf(memory, path, from);
  return keep(memory, path, { ...estimateOf(memory, path, to), chosen });
}

export const drop = (memory: Memory, path: string, name: string) =>
  keptIn(memory).set(
    path,
    estimatesOf(memory, path).filter(estimate => estimate.name !== name),
  );
