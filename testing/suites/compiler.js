// Plain JavaScript, since it runs in processes of its own.
const { createScriptTransformer } = require('@jest/transform');
const { ModuleMap } = require('jest-haste-map');
const { default: Runtime } = require('jest-runtime');

// As Jest asks for them: another answer to any of these is another entry in the cache.
const OPTIONS = {
  isInternalModule: false,
  supportsDynamicImport: false,
  supportsExportNamespaceFrom: false,
  supportsStaticESM: false,
  supportsTopLevelAwait: false,
};
const CONDITIONS = { conditions: ['require', 'default', 'react-native'] };

let tools;
const toolsFor = async (config) => ({
  transformer: await createScriptTransformer(config),
  resolver: Runtime.createResolver(config, ModuleMap.create(config.rootDir)),
});

/** Answers with the scripts that this one asks for. A test that needs a faulty one will say what is wrong. */
exports.compile = async (config, file) => {
  tools ??= toolsFor(config);
  const { transformer, resolver } = await tools;
  try {
    const { code } = transformer.transform(file, OPTIONS);
    const names = [...code.matchAll(/\brequire(?:Actual)?\(["']([^"']+)["']\)/g)].map(([, name]) => name);
    return names.flatMap((name) => resolve(resolver, file, name));
  } catch {
    return [];
  }
};

function resolve(resolver, from, name) {
  if (resolver.isCoreModule(name)) return [];
  try {
    const found = resolver.getMockModule(from, name) ?? resolver.resolveModule(from, name, CONDITIONS);
    return /\.[jt]sx?$/.test(found) ? [found] : [];
  } catch {
    return [];
  }
}
