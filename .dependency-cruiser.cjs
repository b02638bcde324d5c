/** The folders of `src`, from the lowest to the highest. Each may only import from those before it. */
const FOLDERS = [
  'native',
  'themes',
  'texts',
  'services',
  'format',
  'slices',
  'navigation',
  'session',
  'member',
  'components',
  'module',
  'links',
  'care',
  'features',
  'compat',
  'app',
];
/** The folders of the widgets, in the same way. */
const WIDGETS = [
  'text',
  'buttons',
  'charts',
  'cards',
  'feedback',
  'page',
  'map',
  'files',
  'form',
  'calendar',
  'deviceSignIn',
  'outside',
  'video',
  'lists',
  'gallery',
];
const tests = '(\\.test|ForTest)\\.tsx?$';
/** The app joins these tables of all features: routes, and modules made of several features' screens. */
const tables = '^src/features/[^/]+/(routes|screens)\\.ts$';

const upwards = (parent, folders) =>
  Object.fromEntries(
    folders.slice(0, -1).map((folder, place) => [
      `${parent}/${folder} may only import from the folders before it in .dependency-cruiser.cjs`,
      {
        from: { path: `^${parent}/${folder}/`, pathNot: tests },
        to: { path: `^${parent}/(${folders.slice(place + 1).join('|')})/` },
      },
    ]),
  );

const rules = {
  ...upwards('src', FOLDERS),
  ...upwards('src/components', WIDGETS),
  'A feature may only import the state.ts, selectors.ts, screens.ts and parts.ts of another one': {
    from: { path: '^src/features/([^/]+)/', pathNot: tests },
    to: {
      path: '^src/features/',
      pathNot: ['^src/features/$1/', '^src/features/[^/]+/(state|selectors|screens|parts)\\.ts$'],
    },
  },
  'The app may only load features with import(), apart from their routes.ts and screens.ts': {
    from: { path: '^src/app/', pathNot: tests },
    to: { path: '^src/features/', pathNot: tables, dynamic: false },
  },
  // Otherwise browsers would look for it in the shared code, which loads later than the page.
  'Only routes.ts may load a container, with import()': {
    from: { path: '^src/', pathNot: tests },
    to: { path: '^src/(features/[^/]+|app/care)/\\w+Container\\.tsx$', dynamic: false },
  },
  // Browsers use the ".web" files instead of the others, so those are starting points too.
  'Nothing imports this file: use or delete it': {
    from: { path: '^index\\.ts$|\\.web\\.tsx?$' },
    to: { path: '^src/', pathNot: [tests, '\\.web\\.tsx?$'], reachable: false },
  },
  'Only tests may import from files for tests': {
    from: { path: '^(src|sandbox)/', pathNot: tests },
    to: { path: tests },
  },
  'The sandbox may only import service rows, texts, the brands’ colours and the rules of payments and passwords from the app':
    {
      from: { path: '^sandbox/', pathNot: tests },
      to: {
        path: '^src/',
        pathNot:
          '^src/((services|texts)/|(themes/brandColors|member/payments/whatToPay|components/form/ValidationRules)\\.ts$)',
      },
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
