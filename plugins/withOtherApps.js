const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const asQuery = scheme => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/** Apps may only check for other apps that they have declared, including those for calls and emails. */
module.exports = function withOtherApps(config, { schemes }) {
  const onApple = withInfoPlist(config, step => {
    const known = step.modResults.LSApplicationQueriesSchemes ?? [];
    step.modResults.LSApplicationQueriesSchemes = [...new Set([...known, ...schemes])];
    return step;
  });
  return withAndroidManifest(onApple, step => {
    const { manifest } = step.modResults;
    const [known = {}] = manifest.queries ?? [];
    manifest.queries = [{ ...known, intent: [...(known.intent ?? []), ...schemes.map(asQuery)] }];
    return step;
  });
};
