import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Loaded } from '@/framework/module/Loaded';
import { RootContainer } from './RootContainer';
import { createStore } from './store';

const store = createStore();

/** For whoever builds the app: every widget on one page, at the address /gallery. */
const loadGallery =
  __DEV__ && globalThis.location?.pathname === '/gallery' ? () => import('@/components/Gallery') : undefined;

export function App() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        {loadGallery ? <Loaded load={loadGallery} props={{}} /> : <RootContainer />}
      </Provider>
    </SafeAreaProvider>
  );
}
