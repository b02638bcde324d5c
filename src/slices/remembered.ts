import type { Call } from './call';
import { makeSlice, type Slice } from './makeSlice';
import { originOf } from './origins';

/** What the device had stored of a slice, by key, and the request that each answer belongs to. */
interface RememberedSlice {
  readonly values: Readonly<Record<string, unknown>>;
  readonly questions: Readonly<Record<string, unknown>>;
  /** When each answer came. */
  readonly times?: Readonly<Record<string, number | undefined>>;
}

export type Remembered = Readonly<Record<string, RememberedSlice>>;

/** What the device knew of the member when the app last closed. Slices that load later find it here. */
export const remembered = makeSlice(
  'remembered',
  { state: { slices: {} as Remembered }, calls: {} },
  { stateRestored: 'slices' },
);

/** The slice, its empty keys filled from what was stored. Answers from this session are newer and stay. */
export function withRemembered(
  { initialState, saves }: Slice,
  state = initialState,
  known?: RememberedSlice,
) {
  const missing = saves.filter(key => known && key in known.values && state[key] === initialState[key]);
  return missing.length
    ? { ...state, ...Object.fromEntries(missing.map(key => [key, known?.values[key]])) }
    : state;
}

/** What the device should store of the slice for next time. */
export function toRemember(slice: Slice, root: object): RememberedSlice {
  const state = slice.read(root);
  const known = remembered.read(root).slices[slice.name];
  const values: Record<string, unknown> = {};
  const times: Record<string, number | undefined> = {};
  const questions: Record<string, unknown> = {};
  for (const key of slice.saves) {
    if (state[key] === slice.initialState[key]) continue;
    const call = Object.values(slice.calls).find(({ keys }) => keys[1] === key);
    const [fetching, , failure, question] = call?.keys ?? [];
    if (question && state[key] === known?.values[key]) questions[key] = known?.questions[key];
    else if (question) {
      // A newer request is running or has failed, so this answer isn't its own.
      if (state[fetching ?? ''] || state[failure ?? '']) continue;
      questions[key] = state[question];
    }
    values[key] = state[key];
    times[key] = originOf(state[key])?.since;
  }
  return { values, questions, times };
}

/** The stored answer to this request, as long as nothing newer has come. */
export function getRememberedAnswer(
  root: object,
  { name, read }: Pick<Slice, 'name' | 'read'>,
  { keys }: Call,
  question: unknown,
): unknown {
  const key = keys[1] ?? '';
  const known = remembered.read(root).slices[name];
  if (!known || !(key in known.values) || read(root)[key] !== known.values[key]) return null;
  return JSON.stringify(known.questions[key]) === JSON.stringify(question) ? known.values[key] : null;
}
