const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const FACEBOOK_INIT_PROVIDER = 'com.facebook.internal.FacebookInitProvider';
const STRIPE_FILE_PROVIDER = 'com.reactnativestripesdk.StripeFileProvider';
const CAMERA_FEATURES = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/** Every kit is linked into every build, with or without its key, and brings its own manifest. */
module.exports = function withKitManifests(config, { hasFacebookKeys }) {
  return withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    // The permission alone would have a store hide the app from devices without a rear camera.
    mod.modResults.manifest['uses-feature'] = CAMERA_FEATURES.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);

    // The app reads from left to right, and what kits keep stays on this phone. AppsFlyer's rules clash with ours.
    Object.assign(application.$, {
      'android:dataExtractionRules': '@xml/data_extraction_rules',
      'android:fullBackupContent': 'false',
      'android:supportsRtl': 'false',
      'tools:replace':
        'android:allowBackup,android:dataExtractionRules,android:fullBackupContent,android:supportsRtl',
    });

    const removed = [
      // The web view's has the same address, and only one of the two would be there: a page's photos go through it.
      STRIPE_FILE_PROVIDER,
      // Facebook starts itself from it, before any code of ours can hold it back.
      ...(hasFacebookKeys ? [] : [FACEBOOK_INIT_PROVIDER]),
    ];
    application.provider = [
      ...(application.provider ?? []).filter(({ $ }) => $['tools:node'] !== 'remove'),
      ...removed.map((name) => ({ $: { 'android:name': name, 'tools:node': 'remove' } })),
    ];
    return mod;
  });
};
