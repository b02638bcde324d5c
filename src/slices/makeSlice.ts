import type { UnknownAction } from 'redux';
import {
  actionType,
  answerForbidden,
  type Creator,
  creatorOf,
  isForAll,
  languageTurned,
  requestEnded,
  resetMember,
  stateRestored,
} from './actions';
import type { Call, FailureIn, PayloadIn, ResultIn } from './call';
import { register } from './registry';

export type Calls = Readonly<Record<string, Call>>;

type CallState<C extends Calls> = {
  [K in keyof C as NonNullable<C[K]['keys'][0]>]: boolean;
} & { [K in keyof C as NonNullable<C[K]['keys'][1]>]: ResultIn<C[K]> | null } & {
  [K in keyof C as NonNullable<C[K]['keys'][2]>]: FailureIn<C[K]> | null;
} & { [K in keyof C as NonNullable<C[K]['keys'][3]>]: PayloadIn<C[K]> | null };

type SliceState<Own, C extends Calls> = Own & CallState<C>;

/** Either the key that takes the payload, or a function that works out the change. */
type Setter<State> = (keyof State & string) | ((payload: any, state: State) => Partial<State>);

type SetterPayload<State, S> = S extends keyof State
  ? State[S]
  : S extends (payload: infer Payload, state: any) => unknown
    ? unknown extends Payload
      ? undefined
      : Payload
    : undefined;

type SliceCreators<State, C extends Calls, S> = {
  [K in keyof C as C[K]['request']]: Creator<PayloadIn<C[K]>, ResultIn<C[K]>, FailureIn<C[K]>>;
} & { [K in keyof C as C[K]['success']]: Creator<ResultIn<C[K]>> } & {
  [K in keyof C as C[K]['failure']]: Creator<FailureIn<C[K]>>;
} & { [K in Exclude<keyof S, C[keyof C]['request']>]: Creator<SetterPayload<State, S[K]>> };

type AnswerCreator<C extends Calls> = C[keyof C]['success' | 'failure'];
type CallCreator<C extends Calls> = C[keyof C]['request'] | AnswerCreator<C>;

interface Definition<Own, C extends Calls, S> {
  /** Keys besides those of the calls, with their initial values. */
  state: Own;
  calls: C;
  /** Creators of calls that must not reach other slices that declare the same name. */
  private?: readonly CallCreator<NoInfer<C>>[];
  /**
   * Setters that also reach the other slices that share them, or that are known by name elsewhere. Also
   * answers that another slice gets through requests of its own.
   */
  shared?: readonly (keyof NoInfer<S> | AnswerCreator<NoInfer<C>>)[];
  /** "device": it holds nothing about a member, so it survives a sign-out. */
  holds?: 'member' | 'device';
  /** The session depends on its answers: a change of language fetches them again instead of clearing them. */
  bearsSession?: true;
  /** Keys that the device stores, sealed, for this member. No secrets, files, loading flags or failures. */
  saves?: readonly string[];
}

export interface Slice<State = any, C extends Calls = Calls> {
  readonly name: string;
  readonly calls: C;
  readonly holds: 'member' | 'device';
  readonly saves: readonly string[];
  readonly shared: readonly unknown[];
  readonly initialState: State;
  readonly typeOf: (creator: string) => string;
  readonly reducer: (state: State | undefined, action: UnknownAction) => State;
  /** This slice's part of the store's state. */
  readonly read: (root: object) => State;
}

type Restored = NonNullable<ReturnType<typeof stateRestored>['payload']>;

const firstValues = (calls: Calls) =>
  Object.fromEntries(
    Object.values(calls).flatMap(({ keys }) =>
      keys.flatMap((key, index) => (key === null ? [] : [[key, index === 0 ? false : null]])),
    ),
  );

export function makeSlice<
  Own extends object,
  const C extends Calls,
  const S extends Readonly<Record<string, Setter<SliceState<Own, C>>>>,
>(
  name: string,
  definition: Definition<Own, C, S>,
  setters: S,
): Slice<SliceState<Own, C>, C> & { actions: SliceCreators<SliceState<Own, C>, C, S> } {
  type State = SliceState<Own, C>;
  type Change = (payload: any, state: State) => object;
  const { state: own, calls, holds = 'member', saves = [], shared = [] } = definition;
  const initialState = { ...firstValues(calls), ...own } as State;
  const actions: Record<string, Creator> = {};
  const changes = new Map<string, Change[]>();

  const creatorsOfCalls = Object.values(calls).flatMap(({ request, success, failure }) => [
    request,
    success,
    failure,
  ]);
  const reachOthers = new Set<unknown>([...creatorsOfCalls, ...shared]);
  for (const creator of definition.private ?? []) reachOthers.delete(creator);
  const typeOf = (creator: string) => {
    const type = actionType(creator);
    return reachOthers.has(creator) || isForAll(type) ? type : `${name}/${type}`;
  };
  const on = (creator: string, change: Change) => {
    const type = typeOf(creator);
    actions[creator] = creatorOf(type);
    changes.set(type, [...(changes.get(type) ?? []), change]);
  };
  const put = (...entries: [key: string | null, value: unknown][]) =>
    Object.fromEntries(entries.filter(([key]) => key !== null));

  for (const { request, success, failure, keys, writes } of Object.values(calls)) {
    const [fetching, result, error, sent = null] = keys;
    on(request, payload =>
      put([fetching, true], [error, null], [sent, payload ?? null], [writes ? result : null, null]),
    );
    on(success, payload => put([fetching, false], [error, null], [result, payload ?? null]));
    on(failure, payload => put([fetching, false], [error, payload ?? true]));
  }
  for (const [creator, setter] of Object.entries(setters))
    on(creator, typeof setter === 'function' ? setter : payload => ({ [setter]: payload ?? null }));

  const keysOf = new Map(Object.values(calls).map(({ request, keys }) => [typeOf(request), keys]));

  const withoutAnswers = Object.fromEntries(
    Object.values(calls).flatMap(({ keys: [, result, , question = null], writes }) =>
      writes
        ? []
        : [result, question].flatMap(key => (key === null ? [] : [[key, initialState[key as keyof State]]])),
    ),
  );

  const forgetsAnswers = holds === 'member' && !definition.bearsSession;

  /** Answers from this session are newer, and stay. */
  const withRestored = (state: State, { slice: restored, values }: Restored) => {
    const missing = Object.entries(values).filter(
      ([key]) => state[key as keyof State] === initialState[key as keyof State],
    );
    return restored === name && missing.length ? { ...state, ...Object.fromEntries(missing) } : state;
  };

  const slice = {
    name,
    calls,
    holds,
    saves,
    shared,
    initialState,
    typeOf,
    actions: actions as unknown as SliceCreators<State, C, S>,
    read: (root: object) => (root as Record<string, State>)[name] ?? initialState,
    reducer: (state: State = initialState, action: UnknownAction): State => {
      if (action.type === resetMember.type && holds === 'member') return initialState;
      const { payload } = action as { payload?: unknown };
      if (action.type === stateRestored.type) return withRestored(state, payload as Restored);
      if (action.type === languageTurned.type && forgetsAnswers) return { ...state, ...withoutAnswers };
      if (action.type === requestEnded.type) {
        const [fetching] = keysOf.get(payload as string) ?? [];
        return fetching ? { ...state, [fetching]: false } : state;
      }
      if (action.type === answerForbidden.type && forgetsAnswers) {
        const [, result] = keysOf.get(payload as string) ?? [];
        return result ? { ...state, [result]: null } : state;
      }
      let next = state;
      for (const change of changes.get(action.type) ?? []) next = { ...next, ...change(payload, next) };
      return next;
    },
  };
  register(slice);
  return slice;
}
