import { isAction, type Middleware, type UnknownAction } from 'redux';
import { wordsForLog } from '@/native/page/errorWords';
import type { ClientOptions } from '@/services/client';
import type { Operation } from '@/services/operation';
import { type ServiceResponse, withoutNulls } from '@/services/response';
import { type Brings, flowEnded, flowPaused, flowResumed, requestEnded, resetMember } from './actions';
import { type Binding, bindingOf, writesOf } from './flows';
import { openWrite, watchLists } from './openWrites';
import { type Run, Runs } from './runs';
import { type RunWith, writeFlows } from './writeFlow';

export { flow } from './flows';

/** Options for one request: how to cancel it, and how to follow its upload. */
export interface SendOptions extends ClientOptions {
  /** An earlier try was sent under this `transactionId`, and its outcome is unknown. */
  isRepeated?: boolean;
  /** For what a write `adds`: whether the plan's list contains it. Undefined if that can't be found out. */
  isListed?: () => Promise<boolean | undefined>;
  /** It changes nothing, so it is sent once more if its answer gets lost on a bad connection. */
  isQuestion?: boolean;
}

export type Send = (
  operation: Operation,
  request?: unknown,
  options?: SendOptions,
) => Promise<ServiceResponse<any>>;

/**
 * How a request ended. "void": it was cancelled, or a sign-out or a change of member made it obsolete.
 * `isOvertaken`: a newer request exists, so only the caller gets this answer and the slice keeps the other.
 */
export type Outcome<Answer = unknown, Failure = unknown> =
  | {
      ended: 'succeeded';
      answer: Answer | null;
      isOvertaken?: true;
    }
  | {
      ended: 'failed' | 'refused';
      failure: Failure | undefined;
      isOvertaken?: true;
      /** It wasn't refused, so what was asked for may have been done. */
      isUnanswered?: boolean;
      /** The person for whom the member acts hasn't given them the right. */
      lacksRight?: boolean;
    }
  | { ended: 'void' };

export const DONE: Outcome<undefined> = { ended: 'succeeded', answer: undefined };
export const VOID: Outcome<never, never> = { ended: 'void' };

/** Sends a request and resolves to its outcome. */
export const ask = <Answer, Failure>(
  { dispatch }: { dispatch: (action: any) => unknown },
  request: UnknownAction & Brings<Answer, Failure>,
  options?: SendOptions,
) => dispatch(options ? { ...request, meta: options } : request) as Promise<Outcome<Answer, Failure>>;

export interface FlowTools {
  send: Send;
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
  /** False once the run was cancelled, or a sign-out or a change of member has made it void. */
  isCurrent: () => boolean;
  /** Waits, and longer if the run is paused. Resolves to `isCurrent()`. */
  wait: (milliseconds: number) => Promise<boolean>;
  /** The options of the request: pass them on with everything that the flow sends. */
  options?: SendOptions;
}

export interface CallTools extends FlowTools {
  /** False once a newer request of the same type has started. */
  isNewest: () => boolean;
}

export type Flow<Tools> = (payload: any, tools: Tools) => Promise<Outcome | undefined>;

const STEERING: Readonly<Record<string, (run: Run) => void>> = {
  [flowEnded.type]: run => run.end(),
  [flowPaused.type]: run => run.pause(),
  [flowResumed.type]: run => run.resume(),
};

interface RequestAction {
  type: string;
  payload?: unknown;
  meta?: SendOptions;
}

/**
 * Runs the flow of each request action. Dispatching one returns a promise of its outcome, so that a screen
 * can tell how its own request ended, whoever else sends the same.
 */
export function flowMiddleware(toBackEnd: Send): Middleware {
  const send: Send = async (operation, request, options) => {
    const response = await toBackEnd(operation, request, options);
    return operation.keepsNulls ? response : { ...response, data: withoutNulls(response.data) };
  };
  const newest = new Map<string, Run>();
  const shared = new Map<string, { question: string; end: Promise<Outcome> }>();
  const runs = new Runs();
  const noteList = watchLists();
  let member = 0;

  return ({ dispatch, getState }) => {
    function start(
      binding: Binding,
      { type, payload, meta }: RequestAction,
      onEnd?: () => void,
    ): Promise<Outcome> {
      if (binding.endsOlder) for (const older of runs.of(type)) older.end();
      const run = runs.start(type);
      const { signal } = run;
      newest.set(type, run);
      const startedFor = member;
      const isSameMember = () => !binding.endsWithMember || startedFor === member;
      const isNewest = () => newest.get(type) === run;
      const isCurrent = () => !signal.aborted && isSameMember();
      meta?.signal?.addEventListener('abort', () => run.end());
      if (meta?.signal?.aborted) run.end();
      const writes = writesOf(type);
      const tools: CallTools = {
        send: (operation, request, options) => send(operation, request, { signal, ...options }),
        dispatch,
        getState: getState as () => object,
        isCurrent,
        isNewest,
        wait: async milliseconds => {
          await run.wait(milliseconds);
          return isCurrent();
        },
        options: { ...meta, signal },
      };
      // A write first waits for its transaction id, and the member may have left by then.
      const runWith: RunWith = options =>
        isCurrent()
          ? binding.run(payload, { ...tools, options: { ...tools.options, ...options } })
          : Promise.resolve(VOID);
      const running = writes
        ? writeFlows[writes](openWrite(getState(), { type, payload }), runWith, meta)
        : runWith();
      return running
        .then(outcome => outcome ?? DONE)
        .catch((error: unknown): Outcome => {
          const text = error instanceof Error ? error.message : 'failed';
          console.error(`[Flow] ${type}: ${wordsForLog(error, text)}`);
          // No `isSameMember`: a run may empty the slices itself, as a plan's start does, and be tried again.
          if (isNewest()) dispatch(requestEnded(type));
          return { ended: 'failed', failure: undefined };
        })
        .finally(() => {
          runs.finish(type, run);
          onEnd?.();
          if (signal.aborted && isSameMember() && isNewest()) dispatch(requestEnded(type));
        });
    }

    /** Identical requests made while one is running share its answer. */
    function startOnce(binding: Binding, request: RequestAction): Promise<Outcome> {
      const { type } = request;
      const question = JSON.stringify(request.payload);
      const same = shared.get(type);
      if (same && same.question === question) return same.end;
      const end = start(binding, request, () => {
        if (shared.get(type)?.end === end) shared.delete(type);
      });
      shared.set(type, { question, end });
      return end;
    }

    return next => action => {
      const result = next(action);
      if (!isAction(action)) return result;
      const request: RequestAction = action;
      const { type, payload } = request;
      noteList(getState(), action);
      if (type === resetMember.type) member += 1;
      const steer = STEERING[type];
      if (steer) for (const run of runs.of(String(payload))) steer(run);
      const binding = bindingOf(type);
      if (!binding) return result;
      return binding.sharesAnswer ? startOnce(binding, request) : start(binding, request);
    };
  };
}
