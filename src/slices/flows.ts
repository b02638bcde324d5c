import { shallowEqual } from 'react-redux';
import type { Creator } from './actions';
import type { Call } from './call';
import { callFlow } from './callFlow';
import type { CallTools, Flow, FlowTools, Outcome } from './flowMiddleware';
import { mayComeAgain, onSlice } from './registry';

/** The flow of a request action. */
export interface Binding {
  /** Who has bound it: the error names them when somebody else binds another. */
  owner: string;
  /** What it does: several slices may share one row, but not bring different ones for the same action. */
  work: object;
  run: Flow<CallTools>;
  /** A newer run gives the older one up. */
  endsOlder?: boolean;
  sharesAnswer?: boolean;
  endsWithMember: boolean;
}

const bindings = new Map<string, Binding>();

export const bindingOf = (type: string) => bindings.get(type);

/** Slices may keep the answer to the same call under keys of their own. */
const isSameWork = (one: object, other: object) =>
  shallowEqual({ ...one, keys: null }, { ...other, keys: null });

function bind(type: string, binding: Binding) {
  const other = bindings.get(type);
  const comesAgain = mayComeAgain && other?.owner === binding.owner;
  if (other && !comesAgain && !isSameWork(other.work, binding.work))
    throw new Error(`${type}: ${other.owner} and ${binding.owner} each bring work of their own for it`);
  bindings.set(type, binding);
}

/** For the few flows that no table row can say. Each action type has one flow. */
export function flow<Payload>(
  creator: Creator<Payload>,
  run: (payload: Payload, tools: FlowTools) => Promise<Outcome | undefined>,
  { endsOlder = false } = {},
) {
  bind(creator.type, { owner: 'a flow', work: { run }, run, endsOlder, endsWithMember: true });
}

/** The requests of writes. */
const writing = new Map<string, Call['writes']>();

export const writesOf = (type: string) => writing.get(type);

onSlice(slice => {
  for (const call of Object.values(slice.calls)) {
    if (call.writes) writing.set(slice.typeOf(call.request), call.writes);
    if (!call.service) continue;
    bind(slice.typeOf(call.request), {
      owner: `slice "${slice.name}"`,
      work: call,
      run: callFlow(call, slice),
      sharesAnswer: call.sharesAnswer,
      endsWithMember: slice.holds === 'member',
    });
  }
});
