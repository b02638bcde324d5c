import AsyncStorage from '@react-native-async-storage/async-storage';
import { openSeal, seal } from '@/native/seal';

/** Raised when the layout of the saved state changes: older saved state is then dropped. */
const REDUCER_VERSION = '1.0';
const VERSION_KEY = 'reducerVersion';
const STATE_KEY = 'primary';
/** Whose state it is. The state can be large: a start reads only this. */
const OWNER_KEY = 'primaryOwner';

let last: Promise<unknown> = Promise.resolve();

/** One step after the other, so that what is forgotten stays forgotten. None fails: the device may be full or locked. */
function inTurn<Result>(step: () => Promise<Result>): Promise<Result | undefined> {
  const turn = last.then(step).catch(() => undefined);
  last = turn;
  return turn;
}

const remove = () => AsyncStorage.multiRemove([STATE_KEY, OWNER_KEY]);

/** Whose state the device has saved; nobody's where it is damaged, foreign or of another layout. */
export const readOwner = () =>
  inTurn(async () => {
    const stored = await AsyncStorage.multiGet([VERSION_KEY, OWNER_KEY]);
    const { [VERSION_KEY]: version, [OWNER_KEY]: owner } = Object.fromEntries(stored);
    if (version === REDUCER_VERSION && owner) return openSeal(owner).catch(remove);
    await remove();
    await AsyncStorage.setItem(VERSION_KEY, REDUCER_VERSION);
  });

/** The saved state, if it is this owner's. */
export const readState = (owner: string) =>
  inTurn(async () => {
    const sealed = (await AsyncStorage.getItem(STATE_KEY)) ?? '';
    const [writtenFor, state] = (await openSeal(sealed).catch(() => '')).split('\n');
    if (writtenFor === owner) return state;
    await remove();
  });

/** Asks for the state when its turn has come. */
export const writeState = (getState: () => { owner: string; state: string } | undefined) =>
  inTurn(async () => {
    const now = getState();
    if (!now) return;
    const [state, owner] = [await seal(`${now.owner}\n${now.state}`), await seal(now.owner)];
    await AsyncStorage.multiSet([
      [STATE_KEY, state],
      [OWNER_KEY, owner],
    ]);
  });

export const forgetState = () => inTurn(remove);
