import { isAction, type Middleware, type UnknownAction } from 'redux';
import { wordsForLog } from '@/native/page/errorWords';
import type { ClientOptions } from '@/services/client';
import type { Operation } from '@/services/operation';
import { type ServiceResponse, withoutNulls } from '@/services/response';
import { type Brings, flowEnded, flowPaused, flowResumed, requestEnded, resetMember } from './actions';
import { type Binding, bindingOf, writesOf } from './flows';
import { forgetLastAnswers } from './lastAnswers';
import { openWrite, watchLists } from './openWrites';
import { type Run, Runs } from './runs';
import { type RunWith, writeFlows } from './writeFlow';

export { flow } from './flows';

/** What goes with a request: a way to give it up, and to watch how much of it is sent. */
export interface SendOptions extends ClientOptions {
  /** An earlier try left under this `transactionId`, and nobody has seen its end. */
  isRepeated?: boolean;
  /** It changes nothing: where its answer gets lost on a bad line, it is asked once more. */
  isQuestion?: boolean;
}

export type Send = (
  operation: Operation,
  request?: unknown,
  options?: SendOptions,
) => Promise<ServiceResponse<any>>;

/**
 * How a request ended. "void": a sign-out or a member change has overtaken it, or it was given up. An answer that a
 * newer question has overtaken is for its asker alone: the slice keeps the newer one's.
 */
export type Outcome<Answer = unknown, Failure = unknown> =
  | {
      ended: 'succeeded';
      answer: Answer | null;
      isOvertaken?: true;
      /** An earlier try may have been answered, of something that is gone by now: only the plan's list is certain. */
      isRepeated?: boolean;
    }
  | {
      ended: 'failed' | 'refused';
      failure: Failure | undefined;
      isOvertaken?: true;
      /** Nobody has refused: what was asked for may have been done. */
      isUnanswered?: boolean;
      /** The person that the member acts for has not given them the right. */
      lacksRight?: boolean;
    }
  | { ended: 'void' };

export const DONE: Outcome<undefined> = { ended: 'succeeded', answer: undefined };
export const VOID: Outcome<never, never> = { ended: 'void' };

/** Sends a request and tells how it ended. */
export const ask = <Answer, Failure>(
  { dispatch }: { dispatch: (action: any) => unknown },
  request: UnknownAction & Brings<Answer, Failure>,
  options?: SendOptions,
) => dispatch(options ? { ...request, meta: options } : request) as Promise<Outcome<Answer, Failure>>;

export interface FlowTools {
  send: Send;
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
  /** False once the run was given up, or a sign-out or a member change has made it void. */
  isCurrent: () => boolean;
  /** Waits, also while the run rests. Resolves to `isCurrent()`. */
  wait: (milliseconds: number) => Promise<boolean>;
  /** What came with the request: hand it on to whatever is sent. */
  options?: SendOptions;
}

export interface CallTools extends FlowTools {
  /** False once a newer question of this kind was asked. */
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
 * Runs the flow of each request action. Dispatching a request action returns a promise of its outcome, so that a
 * screen can tell the end of its own request from everybody else's.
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
      // A write waits for its number first, and its writer may have left meanwhile.
      const runWith: RunWith = options =>
        isCurrent()
          ? binding.run(payload, { ...tools, options: { ...tools.options, ...options } })
          : Promise.resolve(VOID);
      const writes = writesOf(type);
      const running = writes
        ? writeFlows[writes](openWrite(getState(), { type, payload }), runWith, meta?.transactionId)
        : runWith();
      return running
        .then(outcome => outcome ?? DONE)
        .catch((error: unknown): Outcome => {
          const text = error instanceof Error ? error.message : 'failed';
          console.error(`[Flow] ${type}: ${wordsForLog(error, text)}`);
          // Also where the run itself has emptied the slices, as the start of a plan does: it may be tried again.
          if (isNewest()) dispatch(requestEnded(type));
          return { ended: 'failed', failure: undefined };
        })
        .finally(() => {
          runs.finish(type, run);
          onEnd?.();
          if (signal.aborted && isSameMember() && isNewest()) dispatch(requestEnded(type));
        });
    }

    /** Whoever asks the same meanwhile waits for the same answer. */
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
      if (type === resetMember.type) {
        member += 1;
        // The device is somebody else's now.
        if (payload === 'accountSwitch') void forgetLastAnswers();
      }
      const steer = STEERING[type];
      if (steer) for (const run of runs.of(String(payload))) steer(run);
      const binding = bindingOf(type);
      if (!binding) return result;
      return binding.sharesAnswer ? startOnce(binding, request) : start(binding, request);
    };
  };
}
