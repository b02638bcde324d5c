const {
  '\\.[jt]sx?$': [babelJest, options],
  ...assets
} = require('jest-expo/jest-preset').transform;

// Tests have clocks of their own, which jest.setup.js sets. This one is for Jest and its child processes,
// from which these clocks get the time.
require('./scripts/clock.cjs');
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --require=./scripts/clock.cjs --require=./jest.worker.js`;

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./jest.afterEnv.js'],
  testSequencer: './jest.sequencer.js',
  // A hanging test ends late, but a busy computer fails none: screens are only compiled when they first open.
  testTimeout: 300_000,
  // After many files, a worker uses several gigabytes.
  workerIdleMemoryLimit: '1GB',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/ios/', '/android/'],
  transform: {
    ...assets,
    '\\.m?[jt]sx?$': [
      babelJest,
      {
        ...options,
        plugins: ['@babel/plugin-transform-dynamic-import'],
        // The same as in the app, so that tests draw anew exactly when the app does.
        caller: { ...options.caller, supportsReactCompiler: true },
      },
    ],
  },
  transformIgnorePatterns: [
    '/node_modules/(@babel|lodash|react-native-reanimated/plugin|@react-native/babel-preset)/',
  ],
};
