const { configure } = require('@testing-library/react-native');

// A lazily loaded screen compiles when it first opens.
configure({ asyncUtilTimeout: 20_000 });

// What the app would still do minutes later does not keep a finished test waiting.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name];
  globalThis[name] = (...timer) => start(...timer).unref();
}
