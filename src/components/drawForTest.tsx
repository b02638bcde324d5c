import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

export const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** Draws a widget inside what surrounds every page. */
export const draw = (widget: ReactElement, state: object = {}) =>
  render(widget, {
    wrapper: ({ children }: PropsWithChildren) => (
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={legacy_createStore(() => state)}>{children}</Provider>
      </SafeAreaProvider>
    ),
  });
