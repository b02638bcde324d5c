const { configure } = require('@testing-library/react-native');

// Screens are only compiled when they first open, which takes time.
configure({ asyncUtilTimeout: 20_000 });

// Long timers of the app must not keep a finished test running.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...timer) => start(...timer).unref();
}
