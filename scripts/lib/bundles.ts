import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import path from 'node:path';
import { Problem } from './Problem';
import { type Environment, outcomeOf, runTool, startProcess } from './processes';
import { cacheFolder, filesAt, root, writeLog } from './workspace';

export type Bundle = {
  /** Names its folder and its log. */
  name: string;
  title: string;
  platform: 'web' | 'android';
  env?: Environment;
  /** Made in three quarters of the time, for a page that comes from this machine. */
  isUnminified?: boolean;
  /** Metro's. Each takes long to warm up, so beside other work that keeps all cores busy, few are better. */
  workers?: number;
  /** What it is made from, besides the configuration. */
  sources: string[];
};

const APP_SOURCES = ['index.ts', 'app', 'korvane', 'assets', 'public', 'sandbox/paths.ts'];
const CONFIGURATION = [
  'app.config.js',
  'plugins',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
  'scripts/bundler',
  'scripts/lib/bundles.ts',
];
const KEEP_UNUSED_MS = 30 * 60_000;

export const browserBundle: Bundle = {
  name: 'browser',
  title: 'browser build',
  platform: 'web',
  isUnminified: true,
  sources: APP_SOURCES,
};

/** Nobody runs it: it shows that the phone's modules are found and translated, and that Hermes takes them. */
export const androidBundle: Bundle = {
  name: 'android',
  title: 'Android bundle',
  platform: 'android',
  env: { WITHOUT_REACT_COMPILER: 'true' },
  isUnminified: true,
  workers: 2,
  sources: APP_SOURCES,
};

/** Expo is to ask nothing of the network, to rewrite none of our files, and to read no real marketplace's settings. */
export const QUIET_EXPO: Environment = {
  EXPO_NO_DOTENV: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
};

/** The folder of a current build, made now unless the same sources and settings were built before. */
export async function ensureBuilt(bundle: Bundle, onBuild?: () => void) {
  const builds = cacheFolder('builds', bundle.name);
  const settings = settingsKey(bundle);
  const key = sourcesKey(bundle, settings);
  const folder = path.join(builds, key);
  if (existsSync(folder)) {
    utimesSync(folder, new Date(), new Date());
    return folder;
  }

  onBuild?.();
  removeUnused(builds);
  const draft = mkdtempSync(path.join(builds, 'draft-'));
  const isForPhone = bundle.platform === 'android';
  const options = [
    ['-p', bundle.platform, '--output-dir', draft],
    bundle.isUnminified ? ['--no-minify'] : [],
    isForPhone ? ['--no-bytecode'] : [],
    bundle.workers ? ['--max-workers', `${bundle.workers}`] : [],
  ].flat();
  let { ok, output } = await runTool('expo', ['export', ...options], {
    ...QUIET_EXPO,
    ...bundle.env,
    CI: '1',
    NODE_ENV: 'production',
    // Metro keeps its cache in the temporary folder, and bakes settings into it without keying by them.
    TMPDIR: cacheFolder('metro', settings),
    TEMP: cacheFolder('metro', settings),
  });
  if (ok && isForPhone) ({ ok, output } = await tryHermes(draft));
  if (!ok) {
    rmSync(draft, { recursive: true, force: true });
    const log = writeLog(`build-${bundle.name}`, output);
    throw new Problem(`The ${bundle.title} failed: mend the error shown in ${log} and try again.`, output);
  }

  // A file saved during the build may or may not be in it: good for this run, but not to be found again.
  if (sourcesKey(bundle, settings) !== key) return draft;
  try {
    renameSync(draft, folder);
  } catch (error) {
    // Unless another run finished the same build first.
    if (!existsSync(folder)) throw error;
    rmSync(draft, { recursive: true, force: true });
  }
  return folder;
}

/** Expo would have Hermes optimise as well, which takes four times as long. */
async function tryHermes(build: string) {
  const folder = { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string] ?? 'linux64-bin';
  const compiler = path.join(root, 'node_modules/hermes-compiler/hermesc', folder, 'hermesc');
  const scripts = filesAt(path.join(build, '_expo'));
  // It replaces its output file by a new one: as root, also a device.
  const bytecode = path.join(build, 'index.hbc');
  const outcome = await outcomeOf(
    startProcess(compiler, ['-O0', '-w', '-emit-binary', '-out', bytecode, ...scripts]),
  );
  rmSync(bytecode, { force: true });
  return outcome;
}

function settingsKey({ env = {} }: Bundle) {
  const settings = Object.entries({ ...process.env, ...env }).filter(
    ([key]) => key.startsWith('EXPO_PUBLIC_') || key in env,
  );
  return digest(JSON.stringify(settings.sort()), []);
}

const sourcesKey = ({ sources }: Bundle, settings: string) =>
  digest(settings, [...sources, ...CONFIGURATION]);

function digest(seed: string, places: string[]) {
  const hash = createHash('sha256').update(seed);
  for (const file of places.flatMap((place) => filesAt(path.join(root, place)))) {
    if (!/\.test\.tsx?$/.test(file))
      hash.update(`\0${path.relative(root, file)}\0`).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 16);
}

function removeUnused(builds: string) {
  for (const name of readdirSync(builds)) {
    const folder = path.join(builds, name);
    const usedAt = statSync(folder, { throwIfNoEntry: false })?.mtimeMs ?? 0;
    if (Date.now() - usedAt > KEEP_UNUSED_MS) rmSync(folder, { recursive: true, force: true });
  }
}
