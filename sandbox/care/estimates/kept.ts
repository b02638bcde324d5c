import { type Asking, refuse } from '../../answering';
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
  /** The number of the person on the plan who needs the care. Omitted for the member. */
  person?: string;
  /** By the service's claim number. */
  chosen: Readonly<Record<string, Choice>>;
}

/**
 * The care that somebody is only thinking about is private. So helpers, and adults who can't see everybody on the plan,
 * calculate prices for themselves.
 */
export const keptFor = (asking: Asking) =>
  openDelegation(asking) || !seesEverybody(asking)
    ? asking.memory.get(`prices for ${contractOf(asking)}`, () => new Memory())
    : planMemory(asking);

/** The estimates that a member has saved for a care path, starting with the oldest. */
const keptIn = (memory: Memory) => memory.get('estimates', () => new Map<string, readonly Estimate[]>());

export const estimatesOf = (memory: Memory, path: string) => keptIn(memory).get(path) ?? [];

const nextNumber = (estimates: readonly Estimate[]) =>
  Math.max(0, ...estimates.map(({ setNo }) => setNo)) + 1;

/** The estimate with this name, which is created when it is first requested. */
export function estimateOf(memory: Memory, path: string, name: string): Estimate {
  const estimates = estimatesOf(memory, path);
  const found = estimates.find(estimate => estimate.name === name);
  if (found) return found;
  // A helper's words would look like the plan's own.
  if (!/^[A-Z]\d{0,3}$/.test(name)) throw refuse(400, 'No name of an estimate');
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
