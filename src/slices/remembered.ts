import type { Call } from './call';
import { makeSlice, type Slice } from './makeSlice';
import { originOf } from './origins';

/** What the device knew of a slice, by key, and which question each answer belongs to. */
interface RememberedSlice {
  readonly values: Readonly<Record<string, unknown>>;
  readonly questions: Readonly<Record<string, unknown>>;
  /** When each of them came. */
  readonly times?: Readonly<Record<string, number | undefined>>;
}

export type Remembered = Readonly<Record<string, RememberedSlice>>;

/** What the device knew of the member when the app was last closed. Slices whose code has not loaded find it here. */
export const remembered = makeSlice(
  'remembered',
  { state: { slices: {} as Remembered }, calls: {} },
  { stateRestored: 'slices' },
);

/** The slice with what was known of it. What this session has brought is newer. */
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

/** What the device should know of the slice next time. */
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
      // The question is a newer one already, and this is not its answer.
      if (state[fetching ?? ''] || state[failure ?? '']) continue;
      questions[key] = state[question];
    }
    values[key] = state[key];
    times[key] = originOf(state[key])?.since;
  }
  return { values, questions, times };
}

/** What was known of this question, as long as nothing newer has come. */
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
