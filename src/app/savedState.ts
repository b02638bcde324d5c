import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Store } from '@reduxjs/toolkit';
import { createTransform, type PersistConfig, persistStore } from 'redux-persist';
import { creatorOf } from '@/slices/actions';
import { registeredSlices } from '@/slices/registry';
import type { RootState } from './rootReducer';

/** Raised when the layout of the saved slices changes: older saved state is then dropped. */
const REDUCER_VERSION = '1.0';
const VERSION_KEY = 'reducerVersion';
const STATE_KEY = 'primary';

export const startup = creatorOf<undefined>('STARTUP');

/** Of each slice, only the keys that it names are written to the device. */
const persistTransform = createTransform<object, object | undefined>((slice, name) => {
  const definition = registeredSlices().get(String(name));
  if (!definition) return slice;
  const saved = Object.entries(slice).filter(([key]) => definition.saves.includes(key));
  return saved.length ? Object.fromEntries(saved) : undefined;
}, null);

export const storeConfig: PersistConfig<RootState> = {
  key: STATE_KEY,
  keyPrefix: '',
  storage: AsyncStorage,
  transforms: [persistTransform],
  timeout: 0,
  // A full device store costs the member nothing but the saved choices.
  writeFailHandler: () => console.log('[Store] The device could not save the state.'),
  stateReconciler: (saved: RootState, _original, current) => {
    const slices = Object.entries(saved).filter(([name]) => name !== '_persist');
    return {
      ...current,
      ...Object.fromEntries(slices.map(([name, slice]) => [name, { ...current[name], ...slice }])),
    };
  },
};

/** Brings back what the device saved. Never fails: a damaged or foreign state counts as none. */
export async function updateReducers(store: Store) {
  // Where the version can't be read, the state may still be good.
  const version = await AsyncStorage.getItem(VERSION_KEY).catch(() => REDUCER_VERSION);
  if (version !== REDUCER_VERSION) {
    await AsyncStorage.removeItem(STATE_KEY).catch(() => {});
    await AsyncStorage.setItem(VERSION_KEY, REDUCER_VERSION).catch(() => {});
  }
  persistStore(store, null, () => store.dispatch(startup()));
}
