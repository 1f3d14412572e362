const { CodeGenerator, withAndroidStyles, withMainApplication } = require('expo/config-plugins');

const DELEGATE = 'androidx.appcompat.app.AppCompatDelegate';

/** The app has no dark look, so what Android draws for it stays light on a phone that is set to dark. */
module.exports = function withLightTheme(config) {
  return withoutNightMode(withLightStyle(config));
};

function withLightStyle(config) {
  return withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return mod;
  });
}

/** React Native colours the navigation bar by the night mode, whatever the theme says. */
function withoutNightMode(config) {
  return withMainApplication(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: `    ${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_NO)`,
      tag: 'light-theme',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '    //',
    }).contents;
    return mod;
  });
}
