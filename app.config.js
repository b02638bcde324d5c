/** What each plan sets for its own build. Everything else stands in app.json. */
const { APP_LINKS_DOMAIN: domain, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

/** The links of the plan's mails open the app instead of the browser. */
const links = domain && {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host: domain, pathPrefix: '/open/' }],
};

module.exports = ({ config }) => ({
  ...config,
  ios: { ...config.ios, ...(domain && { associatedDomains: [`applinks:${domain}`] }) },
  android: {
    ...config.android,
    ...(links && { intentFilters: [links] }),
    ...(googleServicesFile && { googleServicesFile }),
  },
});
