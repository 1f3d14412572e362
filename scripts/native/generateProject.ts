import { cpSync, mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { QUIET_EXPO } from '../lib/bundles';
import { type Environment, runTool } from '../lib/processes';
import { root } from '../lib/workspace';

const SOURCES = ['app.config.js', 'plugins', 'assets', 'package.json'];
const KEPT_VARIABLES = /^(PATH|HOME|USERPROFILE|SYSTEMROOT)$/i;

export type Build = { settings: Environment; hasFirebase: boolean };

/** Expo writes beside the configuration, so it gets a copy. Answers with the app module's folder. */
export async function generateProject(folder: string, { settings, hasFirebase }: Build) {
  // Expo never removes the template that it unpacks, so that goes where the copy does.
  const temporary = path.join(folder, 'tmp');
  mkdirSync(temporary, { recursive: true });
  for (const name of SOURCES) cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
  if (hasFirebase) writeFileSync(path.join(folder, 'google-services.json'), '{}');

  // This machine may have keys of its own.
  const unset = Object.keys(process.env).filter((name) => !KEPT_VARIABLES.test(name));
  const { ok, output } = await runTool('expo', ['prebuild', folder, '-p', 'android', '--no-install'], {
    ...Object.fromEntries(unset.map((name) => [name, undefined])),
    ...QUIET_EXPO,
    ...settings,
    CI: '1',
    TMPDIR: temporary,
    TEMP: temporary,
  });
  if (!ok) throw new Error(`The native project could not be generated:\n${output}`);
  return path.join(folder, 'android/app');
}
