// Plain JavaScript: on Node 20, Expo cannot read a TypeScript config with TypeScript 7.
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { checkLiveBuild } = require('./plugins/checkLiveBuild');
const { webLinkFilters } = require('./plugins/webLinkFilters');

const NAME = 'Lagunex';
const VERSION = '2.132.5';
const POOL_BLUE = '#0A72C9';
const GOOGLE_SERVICES_FILE = './google-services.json';
const ZENDESK_MAVEN_REPOSITORY = 'https://zendesk.jfrog.io/artifactory/repo';

const { env } = process;
const isLive = (env.EXPO_PUBLIC_LIVE || 'false') !== 'false';
const projectId = env.EXPO_PROJECT_ID;
const facebookKeys = { appID: env.EXPO_PUBLIC_FB_APP_ID, clientToken: env.FB_CLIENT_TOKEN };
const hasFacebookKeys = Boolean(facebookKeys.appID && facebookKeys.clientToken);
const hasBrazeKeys = Boolean(env.BRAZE_ANDROID_API_KEY && env.BRAZE_ENDPOINT);
const mapsKey = env.GOOGLE_MAPS_ANDROID_API_KEY;

const overTheAirUpdates = {
  url: `https://u.expo.dev/${projectId}`,
  // The service refuses a request without one.
  requestHeaders: { 'expo-channel-name': 'production' },
  // The app decides when to look for an update.
  checkAutomatically: 'NEVER',
  // Files are always checked against their manifest's hashes; with a certificate the manifest must be signed too.
  ...(env.UPDATE_CERTIFICATE && {
    codeSigningCertificate: env.UPDATE_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  }),
};

const devicePlugins = [
  [
    'expo-build-properties',
    {
      android: {
        // Android 7.1: Braze's kit is said to ask for it, and Gradle refuses to join a kit to an app that asks for less.
        minSdkVersion: 25,
        // The sandbox speaks plain HTTP: `adb reverse tcp:4700 tcp:4700` brings it to the phone.
        usesCleartextTraffic: !isLive,
        extraMavenRepos: [ZENDESK_MAVEN_REPOSITORY],
      },
    },
  ],
  [
    'expo-splash-screen',
    // Android shows only what lies within 96 dp of the middle, and the name's ends lie far out.
    { image: './assets/splash.png', resizeMode: 'contain', imageWidth: 184, backgroundColor: '#ffffff' },
  ],
  // No `color`: the push kit's manifest sets that entry too, and the two would not merge.
  ['expo-notifications', { icon: './assets/notification-icon.png' }],
  // A video is recorded by the camera app, with that app's microphone permission.
  ['expo-image-picker', { microphonePermission: false }],
  // It only adds pictures, for which newer phones ask nothing.
  ['expo-media-library', { granularPermissions: [] }],
  'expo-contacts',
  'expo-location',
  ['react-native-maps', { androidGoogleMapsApiKey: mapsKey }],
  ['@stripe/stripe-react-native', { enableGooglePay: true }],
];

const facebookPlugins = [
  [
    'react-native-fbsdk-next',
    { ...facebookKeys, displayName: NAME, scheme: `fb${facebookKeys.appID}`, isAutoInitEnabled: true },
  ],
];

/**
 * Also without keys, so that none stay behind in a native project that was made with them.
 * The plug-in stays at 3: later ones call native code that the kit, held at 16 by Segment's destination, lacks.
 */
const brazePlugin = (hasFirebase) => [
  '@braze/expo-plugin',
  {
    // Where Braze's service passes on the pushes that are not its own.
    androidFirebaseMessagingFallbackServiceEnabled: true,
    androidFirebaseMessagingFallbackServiceClasspath:
      'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService',
    ...(hasBrazeKeys && {
      androidApiKey: env.BRAZE_ANDROID_API_KEY,
      baseUrl: env.BRAZE_ENDPOINT,
      enableFirebaseCloudMessaging: hasFirebase,
      firebaseCloudMessagingSenderId: env.FIREBASE_SENDER_ID,
      // Else a pressed push opens nothing. One that starts the app arrives as the opening link.
      androidHandlePushDeepLinksAutomatically: true,
    }),
  },
];

/** @type {(context: import('expo/config').ConfigContext) => import('expo/config').ExpoConfig} */
module.exports = ({ projectRoot }) => {
  checkLiveBuild(env);
  const hasFirebase = existsSync(join(projectRoot, GOOGLE_SERVICES_FILE));

  return {
    name: 'LagunexMobile',
    slug: 'LagunexMobile',
    version: VERSION,
    runtimeVersion: '2.132',
    owner: env.EXPO_OWNER,
    platforms: ['android', 'web'],
    orientation: 'portrait',
    scheme: env.EXPO_PUBLIC_URL_SCHEME || 'lagunex',
    icon: './assets/icon.png',
    android: {
      package: 'com.lagunex.android',
      // A store takes only a higher one each time: 2.132.5 is 2132005.
      versionCode: VERSION.split('.').reduce((code, part) => code * 1000 + Number(part), 0),
      // It would hold only what the kits keep, and make a new phone count as the old one, down to a former user.
      allowBackup: false,
      adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: POOL_BLUE },
      intentFilters: webLinkFilters([env.EXPO_PUBLIC_WEB_URL_US, env.EXPO_PUBLIC_WEB_URL_AU]),
      // Expo's template asks to draw over other apps. A debug build, which needs it, asks by itself.
      // The contacts kit asks to change contacts, which the app only reads, and the gallery's to read pictures.
      blockedPermissions: [
        'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.WRITE_CONTACTS',
      ],
      googleServicesFile: hasFirebase ? GOOGLE_SERVICES_FILE : undefined,
    },
    web: { name: NAME, shortName: NAME, favicon: './assets/favicon.png', output: 'single' },
    updates: projectId ? overTheAirUpdates : { enabled: false },
    plugins: [
      ...devicePlugins,
      ...(hasFirebase ? ['@react-native-firebase/app'] : []),
      brazePlugin(hasFirebase),
      ...(hasFacebookKeys ? facebookPlugins : []),
      './plugins/withNativeFiles',
      './plugins/withLaunchActivity',
      ['./plugins/withDisplayName', NAME],
      ['./plugins/withKitManifests', { hasFacebookKeys }],
      ['./plugins/withPushService', { hasBrazeKeys }],
      ['./plugins/withoutIdleBraze', { hasBrazeKeys }],
      [
        './plugins/withVisibleApps',
        { schemes: ['geo', 'mailto', 'sms'], packages: ['com.facebook.katana', 'com.instagram.android'] },
      ],
      './plugins/withLightTheme',
      './plugins/withoutRobolectric',
    ],
    experiments: { reactCompiler: true },
    extra: {
      eas: projectId ? { projectId } : undefined,
      hasBrazeKeys,
      hasFacebookKeys,
      hasMapsKey: Boolean(mapsKey),
      isUpdateMandatory: env.UPDATE_MANDATORY === 'true',
      updateDescription: env.UPDATE_DESCRIPTION,
    },
  };
};
