import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Boundary } from '@/components/text/Boundary';
import { Loaded } from '@/module/Loaded';
import { RootContainer } from './RootContainer';
import { StartAgain } from './StartAgain';
import { showKeptNotice } from './sessionNotice';
import { createStore } from './store';

const store = createStore();
showKeptNotice(store.dispatch);

/** Browsers only know their safe areas after the first drawing, which mustn't wait for them. */
const metrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/** For developers: every widget on one page, at the address /gallery. */
const loadGallery =
  __DEV__ && globalThis.location?.pathname === '/gallery'
    ? () => import('@/components/gallery/Gallery')
    : undefined;

export function App() {
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        {loadGallery ? (
          <Loaded load={loadGallery} props={{}} />
        ) : (
          <Boundary where="the app" fallback={draw => <StartAgain isAlone onPress={draw} />}>
            <RootContainer />
          </Boundary>
        )}
      </Provider>
    </SafeAreaProvider>
  );
}
