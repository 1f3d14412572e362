const { withAndroidManifest } = require('expo/config-plugins');

/** Lets the app ask whether the phone has another one for these schemes. Android hides it otherwise. */
module.exports = function withVisibleSchemes(config, schemes) {
  return withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const [queries, ...others] = manifest.queries ?? [];
    // The project may have been generated before.
    const isOurs = ({ data }) => schemes.includes(data?.[0].$['android:scheme']);
    const kept = (queries?.intent ?? []).filter((each) => !isOurs(each));
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [{ ...queries, intent: [...kept, ...intent] }, ...others];
    return mod;
  });
};
