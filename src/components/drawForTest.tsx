import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { TestInstance } from 'test-renderer';

export const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** The innermost element that matches. Only for those that can't be found by what members see or hear. */
export function elementWhere(matches: (element: TestInstance) => boolean) {
  const element = screen.container.queryAll(matches).at(-1);
  if (!element) throw new Error('No element matches.');
  return element;
}

/** Presses the phone's back key while a window is open. */
export const pressBackInWindow = () =>
  fireEvent(
    elementWhere(({ type }) => type === 'Modal'),
    'requestClose',
  );

/** Presses the dimmed page beside the open window. */
export const pressBesideWindow = () =>
  fireEvent(
    elementWhere(({ props }) => props.onResponderRelease),
    'responderRelease',
    { preventDefault() {} },
  );

/** Draws a widget inside what surrounds every page. */
export const draw = (widget: ReactElement, state: object = {}) =>
  render(widget, {
    wrapper: ({ children }: PropsWithChildren) => (
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={legacy_createStore(() => state)}>{children}</Provider>
      </SafeAreaProvider>
    ),
  });
