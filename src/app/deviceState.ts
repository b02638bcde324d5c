import AsyncStorage from '@react-native-async-storage/async-storage';
import { makeQueue } from '@/native/makeQueue';
import { openForMember, sealForMember } from '@/native/storage/memberSeal';
import { noteOrigin } from '@/slices/origins';
import type { Remembered } from '@/slices/remembered';
import { jsonInPortions } from './jsonInPortions';

/** Raised when the layout of the saved state changes: older saved state is then dropped. */
const REDUCER_VERSION = '1.1';
const VERSION_KEY = 'reducerVersion';
/** Each answer stands apart: one that changes leaves the others where they are. */
const ANSWER_KEY = 'primary.';
/** Whose state it is. The state can be large: a start reads only this. */
const OWNER_KEY = 'primaryOwner';
/** An owner that a browser can't name before they have signed in. */
export const SOMEBODY = 'somebody';

/** One thing that is known of the member, and the question that it answers. */
interface Known {
  value: unknown;
  question?: unknown;
  /** When it came. */
  since?: number;
}

/** What the device holds of whom, as far as this run knows. */
let held: { owner?: string; answers: ReadonlyMap<string, Known> } = { answers: new Map() };

const answersIn = (slices: Remembered): ReadonlyMap<string, Known> =>
  new Map(
    Object.entries(slices).flatMap(([slice, { values, questions, times }]) =>
      Object.entries(values).map(
        ([key, value]) =>
          [`${ANSWER_KEY}${slice}.${key}`, { value, question: questions[key], since: times?.[key] }] as const,
      ),
    ),
  );

const isSame = (one: Known, other: Known | undefined) =>
  one.value === other?.value && JSON.stringify(one.question) === JSON.stringify(other?.question);

/** One step after the other, so that what is forgotten stays forgotten. None fails: the device may be full or locked. */
const inTurn = makeQueue();

const remove = async () => {
  held = { answers: new Map() };
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter(key => key.startsWith('primary')));
};

/** Whose state the device has saved; nobody's where it is of another layout. */
export const readOwner = () =>
  inTurn(async () => {
    const stored = await AsyncStorage.multiGet([VERSION_KEY, OWNER_KEY]);
    const { [VERSION_KEY]: version, [OWNER_KEY]: owner } = Object.fromEntries(stored);
    if (version === REDUCER_VERSION && owner) return openForMember(owner).catch(() => SOMEBODY);
    await remove();
    await AsyncStorage.setItem(VERSION_KEY, REDUCER_VERSION);
  });

/** The saved state, if it is this owner's. */
export const readState = (owner: string) =>
  inTurn(async () => {
    const savedFor = await openForMember((await AsyncStorage.getItem(OWNER_KEY)) ?? '').catch(() => '');
    if (savedFor !== owner) return remove();
    const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(ANSWER_KEY));
    const slices: Record<string, { values: Record<string, unknown>; questions: Record<string, unknown> }> =
      {};
    for (const [name, sealed] of await AsyncStorage.multiGet(keys)) {
      const [writtenFor, answer = ''] = (await openForMember(sealed ?? '').catch(() => '')).split('\n');
      if (writtenFor !== owner) return remove();
      const [slice = '', key = ''] = name.slice(ANSWER_KEY.length).split('.');
      const { value, question, since }: Known = JSON.parse(answer);
      noteOrigin(value, question, since);
      slices[slice] ??= { values: {}, questions: {} };
      slices[slice].values[key] = value;
      if (question !== undefined) slices[slice].questions[key] = question;
    }
    held = { owner, answers: answersIn(slices) };
    return slices;
  });

/** Asks for the state when its turn has come, and writes what the device doesn't hold yet. */
export const writeState = (getState: () => { owner: string; slices: Remembered } | undefined) =>
  inTurn(async () => {
    const now = getState();
    if (!now) return;
    const { owner } = now;
    const answers = answersIn(now.slices);
    const before = held.owner === owner ? held.answers : new Map<string, Known>();
    const entries: [string, string][] = held.owner === owner ? [] : [[OWNER_KEY, await sealForMember(owner)]];
    for (const [key, answer] of answers)
      if (!isSame(answer, before.get(key)))
        entries.push([key, await sealForMember(`${owner}\n${await jsonInPortions(answer)}`)]);
    if (entries.length) await AsyncStorage.multiSet(entries);
    const gone = [...before.keys()].filter(key => !answers.has(key));
    if (gone.length) await AsyncStorage.multiRemove(gone);
    held = { owner, answers };
  });

export const forgetState = () => inTurn(remove);
