const { CodeGenerator, withAppBuildGradle } = require('expo/config-plugins');

/**
 * Braze's kit puts Robolectric into debug builds, and with it a second Bouncy Castle beside the one of
 * expo-updates, which fails the build. Left out of the app only: the kit's own module compiles against it.
 */
module.exports = function withoutRobolectric(config) {
  return withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: "configurations.configureEach {\n    exclude group: 'org.robolectric'\n}",
      tag: 'without-robolectric',
      anchor: /^dependencies \{/,
      offset: 0,
      comment: '//',
    }).contents;
    return mod;
  });
};
