const { cpSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Our own native files lie in `android/` as they will in the project's `app/src/main/`. */
module.exports = function withNativeFiles(config) {
  return withDangerousMod(config, [
    'android',
    (mod) => {
      const project = path.join(mod.modRequest.platformProjectRoot, 'app/src/main');
      cpSync(path.join(__dirname, 'android'), project, { recursive: true });
      return mod;
    },
  ]);
};
