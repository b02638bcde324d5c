import AsyncStorage from '@react-native-async-storage/async-storage';
import { makeQueue } from '@/native/makeQueue';
import { hideName, openForMember, sealForMember } from '@/native/storage/memberSeal';
import { noteOrigin } from '@/slices/origins';
import type { Remembered } from '@/slices/remembered';
import { jsonInPortions } from './jsonInPortions';

/** Increase this when the layout of the saved state changes. Older saved state is then deleted. */
const REDUCER_VERSION = '1.2';
const VERSION_KEY = 'reducerVersion';
/** Each answer has its own place, so that a change doesn't rewrite the others. */
const ANSWER_PLACE = 'primary.';
/** The owner of the saved state. That state can be large, so the start of the app only reads this. */
const OWNER_KEY = 'primaryOwner';
/** In browsers, the owner's name can't be read before sign-in. */
export const SOMEBODY = 'somebody';

/** One piece of data about the member, and the request that it answers. */
interface Known {
  value: unknown;
  question?: unknown;
  /** When the answer came. */
  since?: number;
}

/** What this run has found or stored on the device, and for whom. */
let held: { owner?: string; answers: ReadonlyMap<string, Known> } = { answers: new Map() };

const answersIn = (slices: Remembered): ReadonlyMap<string, Known> =>
  new Map(
    Object.entries(slices).flatMap(([slice, { values, questions, times }]) =>
      Object.entries(values).map(
        ([key, value]) =>
          [`${slice}.${key}`, { value, question: questions[key], since: times?.[key] }] as const,
      ),
    ),
  );

const placeOf = async (name: string) => `${ANSWER_PLACE}${await hideName(name)}`;

const isSame = (one: Known, other: Known | undefined) =>
  one.value === other?.value && JSON.stringify(one.question) === JSON.stringify(other?.question);

/** Runs one step at a time, so that a write can't restore deleted state. A full device is no error. */
const inTurn = makeQueue();

const remove = async () => {
  held = { answers: new Map() };
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter(key => key.startsWith('primary')));
};

/** The owner of the saved state; undefined if it has another layout. */
export const readOwner = () =>
  inTurn(async () => {
    const stored = await AsyncStorage.multiGet([VERSION_KEY, OWNER_KEY]);
    const { [VERSION_KEY]: version, [OWNER_KEY]: owner } = Object.fromEntries(stored);
    if (version === REDUCER_VERSION && owner) return openForMember(owner).catch(() => SOMEBODY);
    await remove();
    await AsyncStorage.setItem(VERSION_KEY, REDUCER_VERSION);
  });

/** The saved state, if it belongs to this owner. */
export const readState = (owner: string) =>
  inTurn(async () => {
    const savedFor = await openForMember((await AsyncStorage.getItem(OWNER_KEY)) ?? '').catch(() => '');
    if (savedFor !== owner) return remove();
    const places = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(ANSWER_PLACE));
    const slices: Record<string, { values: Record<string, unknown>; questions: Record<string, unknown> }> =
      {};
    for (const [, sealed] of await AsyncStorage.multiGet(places)) {
      const opened = await openForMember(sealed ?? '').catch(() => '');
      const [writtenFor, name = '', answer = ''] = opened.split('\n');
      if (writtenFor !== owner) return remove();
      const [slice = '', key = ''] = name.split('.');
      const { value, question, since }: Known = JSON.parse(answer);
      noteOrigin(value, question, since);
      slices[slice] ??= { values: {}, questions: {} };
      slices[slice].values[key] = value;
      if (question !== undefined) slices[slice].questions[key] = question;
    }
    held = { owner, answers: answersIn(slices) };
    return slices;
  });

/** Calls `getState` when its turn has come, and writes only what has changed. */
export const writeState = (getState: () => { owner: string; slices: Remembered } | undefined) =>
  inTurn(async () => {
    const now = getState();
    if (!now) return;
    const { owner } = now;
    const answers = answersIn(now.slices);
    const before = held.owner === owner ? held.answers : new Map<string, Known>();
    const entries: [string, string][] = held.owner === owner ? [] : [[OWNER_KEY, await sealForMember(owner)]];
    for (const [name, answer] of answers)
      if (!isSame(answer, before.get(name))) {
        const text = [owner, name, await jsonInPortions(answer)].join('\n');
        entries.push([await placeOf(name), await sealForMember(text)]);
      }
    if (entries.length) await AsyncStorage.multiSet(entries);
    const gone = [...before.keys()].filter(name => !answers.has(name));
    if (gone.length) await AsyncStorage.multiRemove(await Promise.all(gone.map(placeOf)));
    held = { owner, answers };
  });

export const forgetState = () => inTurn(remove);
