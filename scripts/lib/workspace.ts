import { existsSync, mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';

export const root = path.resolve(__dirname, '../..');

/** A folder under .cache/, made if need be. Everything there may be deleted at any time. */
export function cacheFolder(...names: string[]) {
  const folder = path.join(root, '.cache', ...names);
  mkdirSync(folder, { recursive: true });
  return folder;
}

/** Answers with the log's path as a person would type it. */
export function writeLog(name: string, text: string) {
  const file = path.join(cacheFolder('logs'), `${name}.log`);
  writeFileSync(file, text);
  return path.relative(root, file);
}

/** Every file at or under a path, in a stable order. */
export function filesAt(place: string): string[] {
  if (!existsSync(place)) return [];
  if (!statSync(place).isDirectory()) return [place];
  return readdirSync(place)
    .sort()
    .flatMap((name) => filesAt(path.join(place, name)));
}
