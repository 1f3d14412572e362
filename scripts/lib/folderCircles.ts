import { readFileSync } from 'node:fs';
import path from 'node:path';
import { filesAt, root } from './workspace';

/** Source texts by their path under app/. */
type Sources = Record<string, string>;

const FEATURE_OR_TOPIC = /^(domain\/[^/]+|screens\/App\/(host\/)?[^/]+)(?=\/)/;
// The linter lets an import leave its folder only by this alias.
const IMPORT = /(?:from |import |require\(|import\()'@\/([^']+)'/g;

export function readAppSources(): Sources {
  const app = path.join(root, 'app');
  return Object.fromEntries(
    filesAt(app)
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => [path.relative(app, file).replaceAll(path.sep, '/'), readFileSync(file, 'utf8')]),
  );
}

/**
 * The linter sees circles between files only. These are the ones between features, or between topics, each as the
 * imports that tie it.
 */
export function findFolderCircles(sources: Sources): string[][] {
  const imports = importsBetweenFolders(sources);
  const circles: string[][] = [];
  const done = new Set<string>();

  function visit(folder: string, way: { folder: string; by: string }[]) {
    const start = way.findIndex((stop) => stop.folder === folder);
    if (start >= 0) circles.push(way.slice(start).map(({ by }) => by));
    if (start >= 0 || done.has(folder)) return;
    for (const [next, by] of imports.get(folder) ?? []) visit(next, [...way, { folder, by }]);
    done.add(folder);
  }

  for (const folder of imports.keys()) visit(folder, []);
  return circles;
}

function importsBetweenFolders(sources: Sources) {
  const imports = new Map<string, Map<string, string>>();
  for (const [file, text] of Object.entries(sources)) {
    const from = file.match(FEATURE_OR_TOPIC)?.[0];
    if (!from) continue;
    const targets = imports.get(from) ?? new Map<string, string>();
    imports.set(from, targets);
    for (const [, target = ''] of text.matchAll(IMPORT)) {
      const to = target.match(FEATURE_OR_TOPIC)?.[0];
      if (to && to !== from) targets.set(to, `${file} imports ${target}`);
    }
  }
  return imports;
}
