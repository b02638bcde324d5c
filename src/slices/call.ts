import type { AnswerOf, Operation, RequestOf } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';

type Key = string | null;

/**
 * One service call of a slice: the three actions around it, the keys that hold its state, and how its answer is
 * judged and kept. Most calls need only the first five fields.
 */
export interface Call {
  readonly request: string;
  readonly success: string;
  readonly failure: string;
  /** The fourth key keeps the payload of the last request. */
  readonly keys: readonly [fetching: Key, success: Key, failure: Key, request?: Key];
  /** Omitted where another slice makes the call and this one only keeps its answer. */
  readonly service?: Operation | ((payload: any) => Operation | undefined);
  /** Only for calls whose flow is a function: the types of its payload, result and failure. */
  readonly types?: { payload?: unknown; result?: unknown; failure?: unknown };
  /** Builds the service's request from the action's payload. */
  readonly sends?: (payload: any, state: object) => unknown;
  readonly passes?: SuccessTest;
  /** What the success action carries. */
  readonly gives?:
    | 'body'
    | 'innerData'
    | 'response'
    | 'nothing'
    | ((response: ServiceResponse<any>, payload: any) => unknown);
  /** What the failure action carries. */
  readonly fails?:
    | 'standard'
    | 'problem'
    | 'status'
    | 'nothing'
    | ((response: ServiceResponse<any>, state: object) => unknown);
  /**
   * For calls that change something. `sets`: doing it twice has the same effect, like a switch. `adds`: doing
   * it twice makes a duplicate, like a visit or a letter. Until the plan has said how such a write ended, an
   * identical one is sent under the same transaction id, even from another tab or after another sign-in.
   * Sending a write clears its last result, and every write gets its answer.
   */
  readonly writes?: 'adds' | 'sets';
  /** The success creator of the list that shows what it `adds`. Once that changes, the same write is new. */
  readonly shownBy?: string;
  /** Reads that run in parallel: a newer one doesn't invalidate an older one's answer. */
  readonly sideBySide?: boolean;
  /** Status 451 means that the signed-in delegate lacks the right to this data; 'reported' also logs it. */
  readonly delegates?: boolean | 'reported';
  /** A failure also becomes the app-wide service error. */
  readonly raisesServiceError?: boolean;
  /** A failure is reported to the back end's log with this text. */
  readonly reports?: string;
  readonly retries?: { readonly times: number; readonly when: (response: ServiceResponse<any>) => boolean };
  /** The device keeps the last good answer, or no plan could open and nobody had a card at a counter. */
  readonly stays?: Stay;
  /** An identical request made while this one is in flight waits for the same answer. */
  readonly sharesAnswer?: boolean;
  /** Actions sent before and after the success action. */
  readonly before?: FollowUp;
  readonly after?: FollowUp;
}

/** How a call's last good answer stays on the device. */
export interface Stay {
  /**
   * Whose answer it is. Left out: the member's, with the open plan. Null: it isn't confidential. Browsers
   * can't open confidential answers until the sign-in has brought the key.
   */
  whose?: null | (() => string);
  /** In milliseconds: after this wait the member sees the last answer until the newer one arrives. */
  patience?: number;
}

/** With the named ones, an error code in the body is a refusal. A function has to check that itself: `isAccepted`. */
export type SuccessTest =
  | 'ok'
  | 'body'
  | 'ok+body'
  | 'ok+body not -1'
  /** A missing `responseCode` means that the outcome is unknown. */
  | 'ok+confirmed'
  | 'ok+innerData'
  | '200'
  | 'body status 200'
  /** Undefined where a good answer doesn't say whether it was done. */
  | ((response: ServiceResponse<any>) => boolean | undefined);

type FollowUp = (answer: any, payload: any, state: object) => readonly { type: string }[];

export interface StandardFailure {
  message: string;
  response: ServiceResponse<any>;
}

type OperationIn<C extends Call> = C['service'] extends Operation
  ? C['service']
  : C['service'] extends (payload: any) => infer O
    ? NonNullable<O>
    : Operation;

/** What the screens pass to the request creator. */
export type PayloadIn<C extends Call> = C['types'] extends { payload: infer Payload }
  ? Payload
  : C['sends'] extends (payload: infer P, ...rest: any[]) => unknown
    ? P
    : RequestOf<OperationIn<C>>;

export type ResultIn<C extends Call> = C['types'] extends { result: infer Result }
  ? Result
  : C['gives'] extends 'innerData'
    ? AnswerOf<OperationIn<C>> extends { data?: infer Data }
      ? Data
      : null
    : C['gives'] extends 'response'
      ? ServiceResponse<AnswerOf<OperationIn<C>>>
      : C['gives'] extends 'nothing'
        ? null
        : C['gives'] extends (...args: any[]) => infer Shaped
          ? Shaped
          : AnswerOf<OperationIn<C>>;

export type FailureIn<C extends Call> = C['types'] extends { failure: infer Failure }
  ? Failure
  : C['fails'] extends (...args: any[]) => infer Shaped
    ? Shaped
    : C['fails'] extends 'problem'
      ? string
      : C['fails'] extends 'status'
        ? number
        : C['fails'] extends 'nothing'
          ? true
          : C['service'] extends object
            ? StandardFailure
            : undefined;
