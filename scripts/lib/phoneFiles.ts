import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { cacheFolder, filesAt, root } from './workspace';

const ROOMS = ['index.ts', 'app', 'korvane'];
const IMPORT = /\b(?:from|import|require)\s*\(?\s*'([^']+)'/g;
const PHONE_ENDINGS = ['.android.ts', '.android.tsx'];
const PLAIN_ENDINGS = ['.ts', '.tsx'];

/**
 * Every source file but the browser's own: those with an `.android` twin, and what only they lead to.
 * tsc cannot find these by itself, since it does not follow the `require` of a route table.
 */
export function listPhoneFiles(project: string) {
  const files = ROOMS.flatMap((room) => filesAt(path.join(project, room))).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\./.test(path.basename(file)),
  );
  const known = new Set(files);
  const find = (stem: string, endings: string[]) =>
    endings.map((ending) => stem + ending).find((file) => known.has(file));

  function locate(name: string, importer: string) {
    if (name.startsWith('.')) return path.join(path.dirname(importer), name);
    return path.join(project, name.replace(/^@\//, 'app/'));
  }

  function reachedFrom(starts: string[], endings: string[]) {
    const reached = new Set(starts);
    for (const file of reached) {
      for (const [, name = ''] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
        const stem = locate(name, file);
        const target = find(stem, endings) ?? find(path.join(stem, 'index'), endings);
        if (target) reached.add(target);
      }
    }
    return reached;
  }

  const replaced = files.filter((file) => find(file.replace(/\.tsx?$/, ''), PHONE_ENDINGS));
  const browser = reachedFrom(replaced, PLAIN_ENDINGS);
  const others = files.filter((file) => !browser.has(file));
  return [...reachedFrom(others, [...PHONE_ENDINGS, ...PLAIN_ENDINGS])].sort();
}

/** Writes the list that tsconfig.android.json starts from. */
export function writePhoneFiles() {
  const folder = cacheFolder();
  const references = listPhoneFiles(root).map(
    (file) => `/// <reference path="${path.relative(folder, file)}" />\n`,
  );
  // Another run's tsc must never find half a list.
  const draft = path.join(folder, `phoneFiles.${process.pid}`);
  writeFileSync(draft, references.join(''));
  renameSync(draft, path.join(folder, 'phoneFiles.d.ts'));
}
