module.exports = (api) => {
  const isOursInBrowserBuild = api.caller(
    (from) => from?.platform === 'web' && from.isDev === false && !from.isNodeModule,
  );
  const isWithoutCompiler = process.env.WITHOUT_REACT_COMPILER === 'true';
  return {
    presets: [['babel-preset-expo', isWithoutCompiler ? { 'react-compiler': false } : {}]],
    plugins: isOursInBrowserBuild ? ['./scripts/bundler/markLazyModules.js'] : [],
    // Nothing uses the packages' own maps, and Babel would look for one in every file.
    inputSourceMap: false,
  };
};
