const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const FACEBOOK_INIT_PROVIDER = 'com.facebook.internal.FacebookInitProvider';

/** Every kit is linked into every build, with or without its key, and brings its own manifest. */
module.exports = function withKitManifests(config, { hasFacebookKeys }) {
  return withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);

    // AppsFlyer's backup rules clash with ours, which keep the secure store out wherever a phone copies apps anyway.
    application.$['tools:replace'] =
      'android:allowBackup,android:dataExtractionRules,android:fullBackupContent';

    // Facebook starts itself from a content provider, before any code of ours can hold it back.
    application.provider = [
      ...(application.provider ?? []).filter(({ $ }) => $['android:name'] !== FACEBOOK_INIT_PROVIDER),
      ...(hasFacebookKeys ? [] : [{ $: { 'android:name': FACEBOOK_INIT_PROVIDER, 'tools:node': 'remove' } }]),
    ];
    return mod;
  });
};
