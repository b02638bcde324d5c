import { AppState } from 'react-native';
import type { Store } from 'redux';
import { hideName } from '@/native/storage/memberSeal';
import { login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { creatorOf, stateRestored } from '@/slices/actions';
import { forgetOtherVersions, memoryAt } from '@/slices/deviceMemory';
import type { Slice } from '@/slices/makeSlice';
import { noteRestored, type Origin, originOf } from '@/slices/origins';
import { onSlice, registeredSlices } from '@/slices/registry';
import type { RootState } from './rootReducer';

/** In milliseconds without a change, before the state is saved. */
const REST = 2000;

export const startup = creatorOf<undefined>('STARTUP');

interface Saved {
  value: unknown;
  origin?: Origin;
}

/** Whose data is in the store: who is signed in, and which plan is open. */
function getOwner(root: object) {
  const plan = login.read(root).saveInterstitialContextRequest;
  return plan && JSON.stringify([savedFor.read(root).partyId, plan]);
}

const memoryOf = (owner: string, name: string) => memoryAt<Saved>(() => hideName(`${owner} ${name}`));

/** Saves what slices know about a member, and restores it when the same member opens the same plan again. */
export function updateReducers(store: Store<RootState>) {
  let state = store.getState();
  let owner = getOwner(state);
  /** What the device has already, by the names of slice and key. */
  const known = new Map<string, unknown>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const restore = async ({ name, saves }: Slice) => {
    const theirs = owner;
    if (!theirs) return;
    const found = await Promise.all(
      saves.map(async key => [key, await memoryOf(theirs, `${name}.${key}`).read()] as const),
    );
    // The member may have left meanwhile.
    if (owner !== theirs) return;
    const values: Record<string, unknown> = {};
    for (const [key, saved] of found) {
      if (!saved) continue;
      values[key] = saved.value;
      known.set(`${name}.${key}`, saved.value);
      if (saved.origin) noteRestored(saved.value, saved.origin);
    }
    if (Object.keys(values).length) store.dispatch(stateRestored({ slice: name, values }));
  };

  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!owner) return;
    for (const { name, saves, initialState, read } of registeredSlices().values())
      for (const key of saves) {
        const place = `${name}.${key}`;
        const value = read(state)[key];
        if (value === (known.has(place) ? known.get(place) : initialState[key])) continue;
        known.set(place, value);
        const memory = memoryOf(owner, place);
        void (value === initialState[key]
          ? memory.remove()
          : memory.write({ value, origin: originOf(value) }));
      }
  };

  store.subscribe(() => {
    const before = state;
    state = store.getState();
    if (state === before) return;
    const slices = [...registeredSlices().values()].filter(({ saves }) => saves.length);
    const now = getOwner(state);
    if (owner !== now) {
      owner = now;
      known.clear();
      for (const slice of slices) void restore(slice);
    }
    if (!owner || slices.every(({ name }) => state[name] === before[name])) return;
    clearTimeout(timer);
    timer = setTimeout(save, REST);
  });
  AppState.addEventListener('change', now => {
    if (now !== 'active' && timer !== undefined) save();
  });
  onSlice(slice => void restore(slice));

  void forgetOtherVersions().then(() => store.dispatch(startup()));
}
