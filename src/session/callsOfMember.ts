import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

type Calls = Readonly<Record<string, Call>>;

const changeEach = (calls: Calls, change: Partial<Call>) =>
  Object.fromEntries(Object.entries(calls).map(([name, call]) => [name, { ...call, ...change }]));

/**
 * Calls in the member's name for a slice that outlives the sign-out. A second slice, which ends with the
 * member, makes them, so that late answers reach nobody; the first one only keeps the answers.
 */
export function callsOfMember<const C extends Calls>(name: string, calls: C): C {
  makeSlice(name, { state: {}, calls: changeEach(calls, { keys: [null, null, null] }) }, {});
  return changeEach(calls, { service: undefined }) as C;
}
