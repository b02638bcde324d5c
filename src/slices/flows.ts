import { shallowEqual } from 'react-redux';
import type { Creator } from './actions';
import type { Call } from './call';
import { callFlow } from './callFlow';
import type { CallTools, Flow, FlowTools, Outcome } from './flowMiddleware';
import { mayComeAgain, onSlice } from './registry';

/** The flow that belongs to a request action. */
export interface Binding {
  /** Who has bound it, for the error message if somebody else binds the same action. */
  owner: string;
  /** What it does: slices may share one row, but not bind different work to the same action. */
  work: object;
  run: Flow<CallTools>;
  /** A newer run cancels the older one. */
  endsOlder?: boolean;
  sharesAnswer?: boolean;
  endsWithMember: boolean;
}

const bindings = new Map<string, Binding>();

export const bindingOf = (type: string) => bindings.get(type);

/** Ignores `keys`: slices may store the answer to the same call under keys of their own. */
const isSameWork = (one: object, other: object) =>
  shallowEqual({ ...one, keys: null }, { ...other, keys: null });

function bind(type: string, binding: Binding) {
  const other = bindings.get(type);
  const comesAgain = mayComeAgain && other?.owner === binding.owner;
  if (other && !comesAgain && !isSameWork(other.work, binding.work))
    throw new Error(`${type}: ${other.owner} and ${binding.owner} each bring work of their own for it`);
  bindings.set(type, binding);
}

/** For the few flows that a table row can't express. Each action type has one flow. */
export function flow<Payload>(
  creator: Creator<Payload>,
  run: (payload: Payload, tools: FlowTools) => Promise<Outcome | undefined>,
  { endsOlder = false } = {},
) {
  bind(creator.type, { owner: 'a flow', work: { run }, run, endsOlder, endsWithMember: true });
}

/** The kind of each write, by the type of its request. */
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
