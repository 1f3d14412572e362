const { createHash } = require('node:crypto');
const path = require('node:path');
const { planScripts } = require('./planScripts');
const { findCuts } = require('./reach');
const { SCRIPTS } = require('./scriptTable');

const FOLDER = '_expo/static/js/web';
/** A browser reads them side by side. */
const PARTS_OF_FIRST = 3;

/**
 * Has Expo's serializer write the browser's build once for each script of ours. Its own cutting will not do: what
 * any two of its scripts share goes into one that the page loads first, so the start would grow with the app.
 */
function cutScripts(serialize) {
  return async (entry, preModules, graph, options) => {
    const modules = graph.dependencies;
    const isBrowserBuild = graph.transformOptions.platform === 'web' && options.serializerOptions?.exporting;
    if (!isBrowserBuild || findCuts(modules).length === 0)
      return serialize(entry, preModules, graph, options);

    const nameOf = (file) => path.relative(options.projectRoot, file).replaceAll(path.sep, '/');
    const entries = [entry, ...options.runBeforeMainModule.filter((file) => modules.has(file))];
    const plan = planScripts({ modules, entries, table: SCRIPTS, nameOf });

    const [first, ...others] = plan;
    const parts = divide([...first.files.keys()], (file) => sizeOf(modules.get(file)));
    const written = [];
    for (const script of [...parts.map((files) => ({ ...first, files })), ...others]) {
      const { artifacts, assets } = await serialize(entry, written.length === 0 ? preModules : [], graph, {
        ...options,
        runModule: written.length === PARTS_OF_FIRST - 1,
        serializerOptions: { ...options.serializerOptions, splitChunks: false },
        processModuleFilter: (module) => script.files.has(module.path) || !modules.has(module.path),
      });
      const code = artifacts.find(({ type }) => type === 'js');
      written.push({
        ...script,
        code,
        assets,
        styles: artifacts.filter(({ type }) => type.startsWith('css')),
      });
    }

    const list = written.slice(PARTS_OF_FIRST).map(({ name, after, cuts, code }) => ({
      name,
      after,
      url: code.source ? `/${fileNameOf(name, code.source)}` : undefined,
      modules: cuts.map((file) => options.createModuleId(file)),
    }));
    const { code: last } = written[PARTS_OF_FIRST - 1];
    last.source = `globalThis.lagunexScripts=${JSON.stringify(list)};${runOnEmptyStack(last.source)}`;

    const scripts = written
      .filter(({ code }) => code.source)
      .map(({ name, code }) => ({
        ...code,
        filename: fileNameOf(name, code.source),
        metadata: { ...code.metadata, isAsync: name !== first.name },
      }));
    const assets = new Map(written.flatMap(({ assets }) => assets).map((asset) => [asset.files[0], asset]));
    return {
      artifacts: [...scripts, ...written[0].styles, contentsOf(plan, nameOf)],
      assets: [...assets.values()],
    };
  };
}

/** The files in their order, cut into parts of about the same weight. */
function divide(files, weigh) {
  const parts = Array.from({ length: PARTS_OF_FIRST }, () => new Set());
  const total = files.reduce((sum, file) => sum + weigh(file), 0);
  let before = 0;
  for (const file of files) {
    parts[Math.floor((before / total) * PARTS_OF_FIRST)].add(file);
    before += weigh(file);
  }
  return parts;
}

const sizeOf = ({ output }) => output.reduce((sum, { data }) => sum + data.code.length, 0);

/** React makes errors as it loads. For a stack that holds the script itself, the browser would read all of it again. */
const runOnEmptyStack = (source) =>
  source.replace(/(__r\(\d+\);\s*)+$/, (calls) => `queueMicrotask(()=>{${calls}});`);

const fileNameOf = (name, source) => `${FOLDER}/${name}-${createHash('md5').update(source).digest('hex')}.js`;

/** For whoever asks why a start loads something: each script's files, each with the file that brought it. */
function contentsOf(plan, nameOf) {
  const contents = plan.map(({ name, files, cuts }) => ({
    name,
    lazy: cuts.map(nameOf),
    files: Object.fromEntries(
      [...files].map(([file, importer]) => [nameOf(file), importer && nameOf(importer)]),
    ),
  }));
  const filename = 'scripts.json';
  return {
    filename,
    originFilename: filename,
    type: 'json',
    metadata: {},
    source: JSON.stringify(contents, null, 1),
  };
}

module.exports = { cutScripts };
