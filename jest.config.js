const {
  '\\.[jt]sx?$': [babelJest, options],
  ...assets
} = require('jest-expo/jest-preset').transform;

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
