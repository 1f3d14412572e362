module.exports = (api) => {
  const isOursInBrowserBuild = api.caller(
    (from) => from?.platform === 'web' && from.isDev === false && !from.isNodeModule,
  );
  return {
    presets: ['babel-preset-expo'],
    plugins: isOursInBrowserBuild ? ['./scripts/bundler/markLazyModules.js'] : [],
  };
};
