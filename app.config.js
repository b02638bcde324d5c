/** What each plan sets for its own build. Everything else stands in app.json. */
const { APP_LINKS_DOMAIN: domain, EXPO_PUBLIC_BRAND, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

const GREEN = '#073B38';
const pictures = './assets/pellar';
const OWN_OPTIONS = {
  'expo-notifications': { icon: `${pictures}/notification-icon.png`, color: GREEN },
  'expo-splash-screen': { image: `${pictures}/adaptive-icon.png`, backgroundColor: GREEN },
};

/** The second brand's app, whatever the first one is called: it can stand beside it on a phone. */
const asPellar = config => ({
  ...config,
  name: 'Pellar',
  slug: 'pellar',
  scheme: 'pellar',
  icon: `${pictures}/icon.png`,
  ios: { ...config.ios, bundleIdentifier: 'com.pellar.member' },
  android: {
    ...config.android,
    package: 'com.pellar.member',
    adaptiveIcon: { foregroundImage: `${pictures}/adaptive-icon.png`, backgroundColor: GREEN },
  },
  web: { ...config.web, favicon: `${pictures}/favicon.png` },
  plugins: config.plugins.map(plugin => {
    const [name, options] = [plugin].flat();
    return OWN_OPTIONS[name] ? [name, { ...options, ...OWN_OPTIONS[name] }] : plugin;
  }),
});

/** The links of the plan's mails open the app instead of the browser. */
const links = domain && {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host: domain, pathPrefix: '/open/' }],
};

module.exports = ({ config: written }) => {
  const config = EXPO_PUBLIC_BRAND === 'pellar' ? asPellar(written) : written;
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
