/** What each plan sets for its own build. Everything else stands in app.json. */
const { APP_LINKS_DOMAIN: domain, EXPO_PUBLIC_BRAND, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

/** What the second brand's app has in place of the first one's: it can stand beside it on a phone. */
const PELLAR = [
  [/Calvera Vaska/g, 'Pellar'],
  [/calvera-?vaska/g, 'pellar'],
  [/#002852/g, '#073B38'],
  [/\.\/assets\/([\w-]+\.png)/g, './assets/pellar/$1'],
];

const inBrand = config =>
  EXPO_PUBLIC_BRAND === 'pellar'
    ? JSON.parse(PELLAR.reduce((text, [first, own]) => text.replace(first, own), JSON.stringify(config)))
    : config;

/** The links of the plan's mails open the app instead of the browser. */
const links = domain && {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host: domain, pathPrefix: '/open/' }],
};

module.exports = ({ config: written }) => {
  const config = inBrand(written);
  return {
    ...config,
    // The app has no such router. Unless this names its folder, Expo finds one by itself and says so at each start.
    extra: { ...config.extra, router: { root: 'src/app' } },
    ios: { ...config.ios, ...(domain && { associatedDomains: [`applinks:${domain}`] }) },
    android: {
      ...config.android,
      ...(links && { intentFilters: [links] }),
      ...(googleServicesFile && { googleServicesFile }),
    },
  };
};
