const {
  '\\.[jt]sx?$': [babelJest, options],
  ...assets
} = require('jest-expo/jest-preset').transform;

// Tests have clocks of their own, which jest.setup.js moves. This one is for Jest and the processes that it starts: they
// tell held clocks what time it is.
require('./scripts/clock.cjs');
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --require=./scripts/clock.cjs`;

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./jest.afterEnv.js'],
  testSequencer: './jest.sequencer.js',
  testTimeout: 60_000,
  // A worker that has run many files holds several gigabytes.
  workerIdleMemoryLimit: '1GB',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/ios/', '/android/'],
  transform: {
    ...assets,
    '\\.m?[jt]sx?$': [
      babelJest,
      {
        ...options,
        plugins: ['@babel/plugin-transform-dynamic-import'],
        // As in the app, so that tests redraw what the app would.
        caller: { ...options.caller, supportsReactCompiler: true },
      },
    ],
  },
  transformIgnorePatterns: [
    '/node_modules/(@babel|lodash|react-native-reanimated/plugin|@react-native/babel-preset)/',
  ],
};
