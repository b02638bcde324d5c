require('./scripts/clock.cjs');
require('react-native-gesture-handler/jestSetup');

// The JavaScript engine of phones lacks these, so tests do without them too.
for (const method of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[method];

// The preset's clock records each call, and React calls it often.
performance.now = Date.now;

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => ({}));
jest.mock('react-native-drawer-layout', () => require('./src/app/frame/drawerForTest'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { executionEnvironment: 'bare', expoConfig: require('./app.json').expo },
  ExecutionEnvironment: { Bare: 'bare', Standalone: 'standalone', StoreClient: 'storeClient' },
}));
// Each request needs a unique id. With equal ones, the sandbox would take new requests for repeated ones.
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: require('node:crypto').randomUUID,
  digestStringAsync: async (_algorithm, text) =>
    require('node:crypto').createHash('sha256').update(text).digest('hex'),
}));
// The test's phone has no list of languages, only the language of its formats.
jest.mock('react-native/Libraries/Settings/Settings', () => ({
  __esModule: true,
  default: { get: () => undefined },
}));
jest.mock('expo-notifications', () => require('./src/native/device/notificationsForTest'));
// Reports that the window has opened, like on a phone.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { default: Modal } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal');
  return {
    __esModule: true,
    default: class extends Modal {
      componentDidMount() {
        this.props.onShow?.();
      }
    },
  };
});
// The test's device stores no files.
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: {}, writeFile: async () => {}, unlink: async () => {} },
}));
// The sandbox accepts files as browsers send them, not by their location on a phone.
jest.mock('./src/native/files/fileToSend', () => ({
  fileToSend: async ({ fileName, type }) => new File(['AAAA'], fileName, { type }),
}));
// Tests have no layout, so long lists are given a screen of this size and rows of this height.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = height => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(900),
    measureFirstChildLayout: box(900),
    measureItemLayout: box(60),
  };
});
// If a test doesn't find something, it prints the words on the page, with labels in brackets, instead of
// thousands of lines about each view. `screen.debug()` still prints these.
jest.mock('@testing-library/react-native/dist/helpers/format-element', () => {
  const helpers = jest.requireActual('@testing-library/react-native/dist/helpers/format-element');
  const wordsIn = view => {
    if (typeof view === 'string') return [view];
    const {
      accessibilityLabel,
      'aria-label': label = accessibilityLabel,
      'aria-hidden': isHidden,
    } = view.props;
    return isHidden ? [] : [...(label ? [`[${label}]`] : []), ...(view.children ?? []).flatMap(wordsIn)];
  };
  const formatJson = (page, options) =>
    options
      ? helpers.formatJson(page, options)
      : ['On the page:', ...[page].flat().flatMap(wordsIn)].join('\n  ');
  return { ...helpers, formatJson };
});
// `fireEvent` would wait until everything that the event starts is done. A test can still do so with the
// promise that it gets in brackets.
jest.mock('@testing-library/react-native/dist/events/handler', () => {
  const handlers = jest.requireActual('@testing-library/react-native/dist/events/handler');
  const wrap = outcome => (typeof outcome?.then === 'function' ? [outcome] : outcome);
  const getEventHandlerFromProps = (...event) => {
    const handle = handlers.getEventHandlerFromProps(...event);
    return handle && ((...data) => wrap(handle(...data)));
  };
  return { ...handlers, getEventHandlerFromProps };
});
// Only phones can draw these maps.
jest.mock('@maplibre/maplibre-react-native', () => require('./src/components/map/phoneMapForTest'));
