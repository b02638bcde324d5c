/** Which way imports may point. A test may import what it likes. */
const foundations = '^src/(components|format|framework|native|services|session|texts|themes)/';
const tests = '(\\.test|ForTest)\\.tsx?$';

const rules = {
  'Foundations know neither features nor the app': {
    from: { path: foundations, pathNot: tests },
    to: { path: '^src/(app|features)/' },
  },
  'A feature uses another only through its state and its selectors': {
    from: { path: '^src/features/([^/]+)/', pathNot: tests },
    to: {
      path: '^src/features/',
      pathNot: ['^src/features/$1/', '^src/features/[^/]+/(state|selectors)\\.ts$'],
    },
  },
  'Features do not know the app': {
    from: { path: '^src/features/', pathNot: tests },
    to: { path: '^src/app/' },
  },
  'The app loads a feature when it first opens': {
    from: { path: '^src/(app|navigation)/', pathNot: tests },
    to: { path: '^src/features/', dynamic: false },
  },
  'Only tests use what is made for them': {
    from: { path: '^(src|sandbox)/', pathNot: tests },
    to: { path: tests },
  },
  'The sandbox shares only service rows and texts with the app': {
    from: { path: '^sandbox/', pathNot: tests },
    to: { path: '^src/', pathNot: '^src/(services|texts)/' },
  },
};

module.exports = {
  forbidden: Object.entries(rules).map(([name, rule]) => ({ name, severity: 'error', ...rule })),
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
};
