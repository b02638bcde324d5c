/** Settings that each plan makes for its own build. Everything else is in app.json. */
const { APP_LINKS_DOMAIN: domain, EXPO_PUBLIC_BRAND, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

const GREEN = '#073B38';
const pictures = './assets/pellar';
const OWN_OPTIONS = {
  'expo-notifications': { icon: `${pictures}/notification-icon.png`, color: GREEN },
  'expo-splash-screen': { image: `${pictures}/adaptive-icon.png`, backgroundColor: GREEN },
};

/** The second brand's app. It has its own identifiers, so that both apps can be installed on one phone. */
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

/** Makes links in the plan's emails open the app instead of the browser. */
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
    // The app doesn't use Expo's router. Without this, Expo finds a folder for it and says so at each start.
    extra: { ...config.extra, router: { root: 'src/app' } },
    ios: { ...config.ios, ...(domain && { associatedDomains: [`applinks:${domain}`] }) },
    android: {
      ...config.android,
      ...(links && { intentFilters: [links] }),
      ...(googleServicesFile && { googleServicesFile }),
    },
  };
};
