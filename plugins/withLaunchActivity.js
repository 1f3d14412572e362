const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withMainActivity,
} = require('expo/config-plugins');

const LAUNCH_ACTIVITY = '.LaunchActivity';

const isOurs = ({ $ }) => $['android:name'] === LAUNCH_ACTIVITY;
const isForIcon = ({ action }) => action?.[0].$['android:name'] === 'android.intent.action.MAIN';

/** The icon and all links lead to `LaunchActivity`, which leaves open what lies on top of the main one. */
module.exports = function withLaunchActivity(config) {
  return withoutEndByBackButton(withEntrance(config));
};

function withEntrance(config) {
  return withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    // The project may have been generated before: then the main activity has only the links.
    const former = application.activity.find(isOurs);
    application.activity = [
      ...application.activity.filter((activity) => !isOurs(activity)),
      {
        $: {
          'android:name': LAUNCH_ACTIVITY,
          'android:exported': 'true',
          'android:screenOrientation': main.$['android:screenOrientation'],
          // The launch picture shows from here on.
          'android:theme': main.$['android:theme'],
          // Else Android takes a link that is pressed again for a mere return to the app.
          'android:relinquishTaskIdentity': 'true',
        },
        'intent-filter': [...(former?.['intent-filter'].filter(isForIcon) ?? []), ...main['intent-filter']],
      },
    ];
    main['intent-filter'] = [];
    return mod;
  });
}

/** At the back button Android keeps an app only by the activity that its icon names, and would end the main one. */
function withoutEndByBackButton(config) {
  return withMainActivity(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: '      if (moveTaskToBack(false)) return',
      tag: 'launch-activity',
      anchor: /override fun invokeDefaultOnBackPressed\(\) \{/,
      offset: 1,
      comment: '      //',
    }).contents;
    return mod;
  });
}
