import type { Slice } from './makeSlice';

/** The slices whose code has loaded. A feature's slice joins the store when the feature first opens. */
const slices = new Map<string, Slice>();
const listeners = new Set<(slice: Slice) => void>();

export const registeredSlices = (): ReadonlyMap<string, Slice> => slices;

/** During development an edited file runs again and redeclares its slice. Nothing else may register twice. */
export const mayComeAgain = process.env.NODE_ENV === 'development';

const contents = ({ initialState }: Slice) => `{ ${Object.keys(initialState).slice(0, 3).join(', ')}, … }`;

/** By the type of each answer's action: the slice that declared it first, and the requests it answers. */
const answers = new Map<string, { owner: string; requests: ReadonlySet<string> }>();

function requestsByAnswer({ calls, shared, typeOf }: Slice) {
  const found = new Map<string, Set<string>>();
  for (const { request, success, failure } of Object.values(calls))
    for (const creator of [success, failure]) {
      if (shared.includes(creator)) continue;
      const answer = typeOf(creator);
      found.set(answer, (found.get(answer) ?? new Set()).add(typeOf(request)));
    }
  return found;
}

/** Slices share an answer by sharing its request, or explicitly. Other clashes of names would mix them up. */
function checkAnswers(slice: Slice) {
  for (const [answer, requests] of requestsByAnswer(slice)) {
    const other = answers.get(answer);
    if (!other || other.owner === slice.name) answers.set(answer, { owner: slice.name, requests });
    else if (![...requests].some(request => other.requests.has(request)))
      throw new Error(`${answer}: in "${other.owner}" and in "${slice.name}" it answers different requests`);
  }
}

export function register(slice: Slice) {
  const other = slices.get(slice.name);
  if (other && !mayComeAgain)
    throw new Error(`Two slices are called "${slice.name}": ${contents(other)} and ${contents(slice)}`);
  checkAnswers(slice);
  slices.set(slice.name, slice);
  for (const listener of listeners) listener(slice);
}

/** Calls the listener for each slice that has loaded, and for each one that loads later. */
export function onSlice(listener: (slice: Slice) => void) {
  for (const slice of slices.values()) listener(slice);
  listeners.add(listener);
  return () => listeners.delete(listener);
}
