const { configure, fireEvent } = require('@testing-library/react-native');

// The same is true for what a test waits for.
configure({ asyncUtilTimeout: 60_000 });

// Like a screen reader's, these presses have no place on the screen unless a test gives them one. Otherwise,
// two of them would be a double tap.
fireEvent.press = (element, ...event) => fireEvent(element, 'press', ...event);

// Long timers of the app must not keep a finished test running.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...timer) => start(...timer).unref();
}
