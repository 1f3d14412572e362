const { withAndroidManifest } = require('expo/config-plugins');

/** Lets the app ask whether the phone has another one for these schemes. Android hides it otherwise. */
module.exports = function withVisibleSchemes(config, schemes) {
  return withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const [queries, ...others] = manifest.queries ?? [];
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [{ ...queries, intent: [...(queries?.intent ?? []), ...intent] }, ...others];
    return mod;
  });
};
