const { withAndroidManifest } = require('expo/config-plugins');

const nameOf = ({ $ }) => $['android:name'];

/**
 * Lets the app ask whether the phone has another one for these schemes, or just these ones. Android hides
 * them otherwise.
 */
module.exports = function withVisibleApps(config, { schemes, packages }) {
  return withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const [queries, ...others] = manifest.queries ?? [];
    // The project may have been generated before.
    const isOurs = ({ data }) => schemes.includes(data?.[0].$['android:scheme']);
    const keptIntents = (queries?.intent ?? []).filter((each) => !isOurs(each));
    const keptPackages = (queries?.package ?? []).filter((each) => !packages.includes(nameOf(each)));
    manifest.queries = [
      {
        ...queries,
        intent: [
          ...keptIntents,
          ...schemes.map((scheme) => ({
            action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
            data: [{ $: { 'android:scheme': scheme } }],
          })),
        ],
        package: [...keptPackages, ...packages.map((name) => ({ $: { 'android:name': name } }))],
      },
      ...others,
    ];
    return mod;
  });
};
