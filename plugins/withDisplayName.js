const { AndroidConfig, withStringsXml } = require('expo/config-plugins');

/** Under its icon the app shows its own name, not the project's. */
module.exports = function withDisplayName(config, name) {
  return withStringsXml(config, (mod) => {
    AndroidConfig.Strings.setStringItem([{ $: { name: 'app_name' }, _: name }], mod.modResults);
    return mod;
  });
};
