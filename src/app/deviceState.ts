import AsyncStorage from '@react-native-async-storage/async-storage';
import { openSeal, seal } from '@/native/seal';

/** Raised when the layout of the saved state changes: older saved state is then dropped. */
const REDUCER_VERSION = '1.0';
const VERSION_KEY = 'reducerVersion';
const STATE_KEY = 'primary';

let last: Promise<unknown> = Promise.resolve();

/** One step after the other, so that what is forgotten stays forgotten. None fails: the device may be full or locked. */
function inTurn<Result>(step: () => Promise<Result>): Promise<Result | undefined> {
  const turn = last.then(step).catch(() => undefined);
  last = turn;
  return turn;
}

const remove = () => AsyncStorage.removeItem(STATE_KEY);

/** What the device has saved; nothing where that is damaged, foreign or of another layout. */
export const readState = () =>
  inTurn(async () => {
    const stored = await AsyncStorage.multiGet([VERSION_KEY, STATE_KEY]);
    const { [VERSION_KEY]: version, [STATE_KEY]: sealed } = Object.fromEntries(stored);
    if (version !== REDUCER_VERSION) {
      await remove();
      await AsyncStorage.setItem(VERSION_KEY, REDUCER_VERSION);
    } else if (sealed) {
      return openSeal(sealed).catch(remove);
    }
  });

export const writeState = (json: string) =>
  inTurn(async () => AsyncStorage.setItem(STATE_KEY, await seal(json)));

export const forgetState = () => inTurn(remove);
