/** The folders of `src`, from the lowest to the highest. Each may only import from those before it. */
const ROOMS = [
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

const upwards = (house, rooms) =>
  Object.fromEntries(
    rooms.slice(0, -1).map((room, floor) => [
      `${house}/${room} knows nothing of the rooms above it`,
      {
        from: { path: `^${house}/${room}/`, pathNot: tests },
        to: { path: `^${house}/(${rooms.slice(floor + 1).join('|')})/` },
      },
    ]),
  );

const rules = {
  ...upwards('src', ROOMS),
  ...upwards('src/components', WIDGETS),
  'A feature uses another only through its state, its selectors, its screens and the parts that it lends': {
    from: { path: '^src/features/([^/]+)/', pathNot: tests },
    to: {
      path: '^src/features/',
      pathNot: ['^src/features/$1/', '^src/features/[^/]+/(state|selectors|screens|parts)\\.ts$'],
    },
  },
  'The app loads a page when it first opens': {
    from: { path: '^src/app/', pathNot: tests },
    to: { path: '^src/features/', pathNot: tables, dynamic: false },
  },
  // Otherwise browsers would look for it in the shared code, which loads later than the page.
  'A container is loaded by its route, and is no part of another one': {
    from: { path: '^src/', pathNot: tests },
    to: { path: '^src/(features/[^/]+|app/care)/\\w+Container\\.tsx$', dynamic: false },
  },
  // Browsers use the ".web" files instead of the others, so those are starting points too.
  'What nothing loads is deleted': {
    from: { path: '^index\\.ts$|\\.web\\.tsx?$' },
    to: { path: '^src/', pathNot: [tests, '\\.web\\.tsx?$'], reachable: false },
  },
  'Only tests use what is made for them': {
    from: { path: '^(src|sandbox)/', pathNot: tests },
    to: { path: tests },
  },
  'The sandbox shares only service rows, texts, the brands’ colours and the rules of payments and passwords with the app':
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
