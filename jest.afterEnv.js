const { configure } = require('@testing-library/react-native');

// A lazily loaded screen compiles when it first opens.
configure({ asyncUtilTimeout: 20_000 });

// What the app would still do minutes later does not keep a finished test waiting.
const startTimer = globalThis.setTimeout;
globalThis.setTimeout = (...timer) => startTimer(...timer).unref();
