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
  /** The fourth keeps the last request's payload. */
  readonly keys: readonly [fetching: Key, success: Key, failure: Key, request?: Key];
  /** Left out where another slice makes the call and this one only keeps its answer. */
  readonly service?: Operation | ((payload: any) => Operation | undefined);
  /** Only for calls whose flow is a function: the types of its payload, result and failure. */
  readonly types?: { payload?: unknown; result?: unknown; failure?: unknown };
  /** The request that goes to the service, made from the action's payload. */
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
   * For calls that change something. `sets`: done twice it leaves the same behind, like a switch. `adds`: done twice it
   * would be there twice, like a visit or a letter. Until the plan has said how such a write ended, the same one leaves
   * under the same number, even from another tab or after another sign-in. Sending a write forgets its last result, and
   * every write is answered.
   */
  readonly writes?: 'adds' | 'sets';
  /** The answer that lists what it `adds`: the creator's name. Once that list has changed, the same again is another one. */
  readonly shownBy?: string;
  /** Reads that run side by side: a newer one does not make an older one's answer void. */
  readonly sideBySide?: boolean;
  /** Status 451 means that the signed-in delegate lacks the right to this data; some calls report it too. */
  readonly delegates?: boolean | 'reported';
  /** A failure also becomes the app-wide service error. */
  readonly raisesServiceError?: boolean;
  /** A failure is reported to the back end's log with this text. */
  readonly reports?: string;
  readonly retries?: { readonly times: number; readonly when: (response: ServiceResponse<any>) => boolean };
  /** The device keeps the last good answer: without it, no plan could open, or somebody at a counter has no card. */
  readonly stays?: Stay;
  /** Whoever asks the same while an answer is on its way waits for that one. */
  readonly sharesAnswer?: boolean;
  /** Actions sent before and after the success action. */
  readonly before?: FollowUp;
  readonly after?: FollowUp;
}

/** How a call's last good answer stays on the device. */
export interface Stay {
  /**
   * Whose answer it is: without this, the member's with the open plan; null where it is no secret. Browsers open
   * no secret before the sign-in has brought its key.
   */
  whose?: null | (() => string);
  /** In milliseconds: a member who has waited so long gets the last answer until the newer one is there. */
  patience?: number;
}

export type SuccessTest =
  | 'ok'
  | 'body'
  | 'ok+body'
  | 'ok+body not -1'
  | 'ok+accepted'
  /** Where nothing in the answer means that nobody knows. */
  | 'ok+body+accepted'
  /** The same where only a code is a yes. */
  | 'ok+confirmed'
  | 'ok+innerData'
  | '200'
  | 'body status 200'
  /** Nothing, where a good answer doesn't say whether it was done. */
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
