const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const BRAZE_SERVICE = 'com.braze.push.BrazeFirebaseMessagingService';

const receiving = {
  $: { 'android:name': BRAZE_SERVICE, 'android:exported': 'false' },
  'intent-filter': [
    {
      $: { 'android:priority': '1' },
      action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }],
    },
  ],
};
const removed = { $: { 'android:name': BRAZE_SERVICE, 'tools:node': 'remove' } };

/**
 * Android hands a push to one service only. Braze's and Firebase's both ask at priority 0 (Expo's at -1),
 * and Firebase's drops what it gets: so Braze's goes first where it has keys, and passes the others on.
 */
module.exports = function withPushService(config, { hasBrazeKeys }) {
  return withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.service = [
      ...(application.service ?? []).filter(({ $ }) => $['android:name'] !== BRAZE_SERVICE),
      hasBrazeKeys ? receiving : removed,
    ];
    return mod;
  });
};
