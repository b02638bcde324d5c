import { isAction, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { sessionOperations } from '@/services/member/session';
import type { Operation } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';
import {
  type Creator,
  changeDelegatePermissionStatus,
  changeServiceError,
  requestEnded,
  resetMember,
} from './actions';
import { failureOf, passes, resultOf } from './answers';
import type { Call } from './call';
import { onSlice } from './registry';

export type Send = (operation: Operation, request?: unknown) => Promise<ServiceResponse<any>>;

/** How a request ended. "void": a newer request, a sign-out or a member change has overtaken it. */
export type Outcome =
  | { ended: 'succeeded'; answer: unknown }
  | { ended: 'failed' | 'refused'; failure: unknown }
  | { ended: 'void' };

export const DONE: Outcome = { ended: 'succeeded', answer: undefined };
export const VOID: Outcome = { ended: 'void' };

/** Sends a request and tells how it ended. */
export const ask = ({ dispatch }: Pick<FlowTools, 'dispatch'>, request: UnknownAction) =>
  dispatch(request) as Promise<Outcome>;

export interface FlowTools {
  send: Send;
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
  /** False once a newer request, a sign-out or a member change has made this one void. */
  isCurrent: () => boolean;
}

type Flow = (payload: any, tools: FlowTools) => Promise<Outcome | undefined>;

interface Binding {
  run: Flow;
  newestOnly: boolean;
  endsWithMember: boolean;
}

const bindings = new Map<string, Binding>();

/** For the few flows that no table row can say. Each action type has one flow. */
export function flow<Payload>(
  creator: Creator<Payload>,
  run: (payload: Payload, tools: FlowTools) => Promise<Outcome | undefined>,
) {
  bindings.set(creator.type, { run, newestOnly: false, endsWithMember: true });
}

onSlice(slice => {
  for (const call of Object.values(slice.calls)) {
    if (!call.service) continue;
    bindings.set(slice.typeOf(call.request), {
      run: callFlow(call, slice.typeOf),
      newestOnly: !call.writes && !call.sideBySide,
      endsWithMember: slice.holds === 'member',
    });
  }
});

const NOT_SENT: ServiceResponse = { ok: false, problem: 'NOT_SENT' };

function callFlow(call: Call, typeOf: (creator: string) => string): Flow {
  return async (payload, { send, dispatch, getState, isCurrent }) => {
    const sendAll = (actions: readonly UnknownAction[] = []) => {
      for (const action of actions) dispatch(action);
    };
    const operation = typeof call.service === 'function' ? call.service(payload) : call.service;
    const request = call.sends ? call.sends(payload, getState()) : payload;
    const sendOnce = () => (operation ? send(operation, request) : Promise.resolve(NOT_SENT));

    let response = await sendOnce();
    for (let left = call.retries?.times ?? 0; left > 0 && call.retries?.when(response); left--)
      response = await sendOnce();
    if (!isCurrent()) return VOID;

    if (call.delegates && response.status === 451) {
      dispatch(changeDelegatePermissionStatus('451'));
      dispatch(requestEnded(typeOf(call.request)));
      if (call.delegates === 'reported' && call.reports) reportFailure(send, call.reports);
      return { ended: 'refused', failure: undefined };
    }
    if (passes(call, response)) {
      const answer = resultOf(call, response, payload);
      sendAll(call.before?.(answer, payload, getState()));
      dispatch({ type: typeOf(call.success), payload: answer });
      sendAll(call.after?.(answer, payload, getState()));
      return { ended: 'succeeded', answer };
    }
    const failure = failureOf(call, response, getState());
    if (call.raisesServiceError) dispatch(changeServiceError(failure));
    dispatch({ type: typeOf(call.failure), payload: failure });
    if (call.reports) reportFailure(send, call.reports);
    return { ended: 'failed', failure };
  };
}

/** Tells the back end's log that a call failed. What becomes of the report is nobody's concern. */
export function reportFailure(send: Send, message: string, transaction?: string) {
  void send(sessionOperations.postLog, {
    severityLevel: 'info',
    sourceSystem: 'mobile',
    transaction,
    report: { message },
  });
}

/**
 * Runs the flow of each request action. Dispatching a request action returns a promise of its outcome, so that a
 * screen can tell the end of its own request from everybody else's.
 */
export function flowMiddleware(send: Send): Middleware {
  const newest = new Map<string, UnknownAction>();
  let member = 0;

  return ({ dispatch, getState }) =>
    next =>
    action => {
      const result = next(action);
      if (!isAction(action)) return result;
      if (action.type === resetMember.type) member += 1;
      const binding = bindings.get(action.type);
      if (!binding) return result;

      newest.set(action.type, action);
      const startedFor = member;
      const isCurrent = () =>
        (!binding.endsWithMember || startedFor === member) &&
        (!binding.newestOnly || newest.get(action.type) === action);
      const { payload } = action as { payload?: unknown };
      return binding
        .run(payload, { send, dispatch, getState: getState as () => object, isCurrent })
        .then(outcome => outcome ?? DONE)
        .catch((error: unknown): Outcome => {
          console.error(`[Flow] ${action.type}: ${error instanceof Error ? error.message : 'failed'}`);
          dispatch(requestEnded(action.type));
          return { ended: 'failed', failure: undefined };
        });
    };
}
