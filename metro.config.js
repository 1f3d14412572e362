const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { cutScripts } = require('./scripts/bundler/cutScripts');

const config = getDefaultConfig(__dirname);

config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts.push('svg');

// These ship each module twice, and a dependency that says `require` would bring in the second copy.
const ONE_COPY = /^(@apollo\/client|graphql|rxjs|tslib)(\/|$)/;
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(ONE_COPY.test(name) ? { ...context, isESMImport: true } : context, name, platform);

config.resolver.blockList = [config.resolver.blockList, /[\\/]\.cache[\\/](builds|metro)[\\/]/].flat();

// A module runs when it is first used, so the start pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.serializer.customSerializer = cutScripts(config.serializer.customSerializer);
// Metro would go on using what it compiled with an earlier version of the plug-in.
config.cacheVersion = readFileSync(require.resolve('./scripts/bundler/markLazyModules'), 'utf8');

module.exports = config;
