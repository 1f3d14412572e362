// The app's own configuration with one change: the entry leads to the word.
const path = require('node:path');
const config = require('../../../metro.config');

const appEntry = path.join(config.projectRoot, 'index.ts');
const { resolveRequest } = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
  return found.filePath === appEntry ? { ...found, filePath: path.join(__dirname, 'index.tsx') } : found;
};

module.exports = config;
