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
  return withEachLinkOnce(withoutEndByBackButton(withEntrance(config)));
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
  return withLines(config, {
    tag: 'launch-activity',
    lines: ['      if (moveTaskToBack(false)) return'],
    anchor: /override fun invokeDefaultOnBackPressed\(\) \{/,
    offset: 1,
  });
}

/** React Native drops a link that comes while it starts, and then asks for the one of the activity. */
function withEachLinkOnce(config) {
  const withNewLink = withLines(config, {
    tag: 'new-link',
    lines: [
      '  override fun onNewIntent(intent: android.content.Intent) {',
      '    setIntent(intent)',
      '    super.onNewIntent(intent)',
      '  }',
    ],
    anchor: /^class MainActivity\b/m,
    offset: 1,
  });
  return withLines(withNewLink, {
    tag: 'old-link',
    lines: ['    forgetOldLink(savedInstanceState)'],
    anchor: /super\.onCreate\(/,
    offset: 0,
  });
}

function withLines(config, { tag, lines, anchor, offset }) {
  return withMainActivity(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: lines.join('\n'),
      tag,
      anchor,
      offset,
      comment: `${lines[0].match(/^ */)}//`,
    }).contents;
    return mod;
  });
}
