const { getDefaultConfig } = require('expo/metro-config');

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

module.exports = config;
