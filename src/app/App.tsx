import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RootContainer } from './RootContainer';
import { createStore } from './store';

const store = createStore();

export function App() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <RootContainer />
      </Provider>
    </SafeAreaProvider>
  );
}
