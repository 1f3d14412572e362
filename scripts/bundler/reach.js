const { parseSync } = require('@babel/core');

/** Each of these loads a member when it is first read, so a script needs only the members that it names. */
const INDEXES =
  /\/(korvane|app\/components|node_modules\/(graphql(\/\w+)?|rxjs\/dist\/\w+))\/index\.(ts|m?js)$/;

const isIndex = (file) => INDEXES.test(file.replaceAll('\\', '/'));
const isCut = (edge) => edge.data.data.asyncType === 'maybeSync';
const isFollowed = (edge) => edge.absolutePath && !isCut(edge) && edge.data.data.asyncType !== 'weak';

/** The files that `markLazyModules` has made to be waited for. */
function findCuts(modules) {
  const edges = [...modules.values()].flatMap((module) => [...module.dependencies.values()]);
  return [...new Set(edges.filter(isCut).map((edge) => edge.absolutePath))].sort();
}

/** Every file that must be there for the roots to run, with the file that first asked for it. */
function reach(modules, roots) {
  const importers = new Map();
  const asked = new Set();
  const queue = roots.map((file) => ({ file, importer: null }));

  // Without a name, the whole file is asked for. The loop also visits what is added on the way.
  for (const { file, name, importer } of queue) {
    if (asked.has(`${file} ${name}`)) continue;
    asked.add(`${file} ${name}`);
    if (!importers.has(file)) importers.set(file, importer);

    const module = modules.get(file);
    for (const edge of [...module.dependencies.values()].filter(isFollowed)) {
      const target = edge.absolutePath;
      if (!name && !isIndex(target)) {
        queue.push({ file: target, importer: file });
        continue;
      }
      for (const taken of namesTaken(module, edge, name)) {
        queue.push({
          file: target,
          name: isIndex(target) ? taken : undefined,
          importer: name ? importer : file,
        });
      }
    }
  }
  return importers;
}

/** What a module takes through one edge, when it is itself asked for `wanted`. An undefined name is the whole. */
function namesTaken(module, edge, wanted) {
  const statements = statementsOf(module).filter(({ source }) => source?.value === edge.data.name);
  if (!edge.data.data.isESMImport || statements.length === 0) return [undefined];

  return statements.flatMap(({ specifiers }) =>
    (specifiers?.length ? specifiers : [{}]).flatMap(({ type, importKind, local, exported, imported }) => {
      if (importKind === 'type') return [];
      // A default that is passed on is loaded with the index.
      if (type !== 'ExportSpecifier' || local.name === 'default') return [imported?.name];
      return !wanted || exported.name === wanted ? [local.name] : [];
    }),
  );
}

const parsed = new WeakMap();

function statementsOf(module) {
  if (!parsed.has(module)) {
    const { program } = parseSync(module.getSource().toString(), {
      configFile: false,
      babelrc: false,
      parserOpts: { plugins: module.path.endsWith('.ts') ? ['typescript'] : ['typescript', 'jsx'] },
    });
    parsed.set(module, program.body);
  }
  return parsed.get(module);
}

module.exports = { findCuts, reach };
