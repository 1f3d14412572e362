const { CodeGenerator, withSettingsGradle } = require('expo/config-plugins');

const TAG = 'without-idle-braze';

/**
 * Braze's plug-in opens a session with every activity, before any code of ours can hold it back, and without a key
 * its kit may end the app over that. So a build without keys leaves the plug-in's native half out.
 */
module.exports = function withoutIdleBraze(config, { hasBrazeKeys }) {
  return withSettingsGradle(config, (mod) => {
    // The project may have been generated before, with other keys.
    const src = CodeGenerator.removeContents({ src: mod.modResults.contents, tag: TAG }).contents;
    mod.modResults.contents = hasBrazeKeys
      ? src
      : CodeGenerator.mergeContents({
          src,
          newSrc: "expoAutolinking.exclude = ['@braze/expo-plugin']",
          tag: TAG,
          anchor: /^expoAutolinking\.useExpoModules\(\)/m,
          offset: 0,
          comment: '//',
        }).contents;
    return mod;
  });
};
