import { accessSync, constants, statSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';
import { Problem } from './Problem';
import { outcomeOf, startProcess } from './processes';
import { writeLog } from './workspace';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MAC_PLACES = ['/Applications', path.join(homedir(), 'Applications')].flatMap((folder) =>
  ['Chromium', 'Google Chrome'].map((name) => `${folder}/${name}.app/Contents/MacOS/${name}`),
);
const INSTRUCTION =
  'install Chromium or Chrome (on Debian, "sudo apt-get install chromium"), or set CHROMIUM_PATH to the one you have';

/** What to hand to Playwright's launch. */
export async function chromiumOptions() {
  return { executablePath: findChromium() ?? (await installChromium()), args: ['--disable-quic'] };
}

function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (!chosen) return [...NAMES.flatMap(onPath), ...MAC_PLACES].find(isProgram);
  if (isProgram(chosen)) return chosen;
  throw new Problem(`CHROMIUM_PATH names "${chosen}", which is not a program: correct it, or unset it.`);
}

async function installChromium() {
  if (process.getuid?.() !== 0 || !onPath('apt-get').some(isProgram)) {
    throw new Problem(`No Chromium was found: ${INSTRUCTION}.`);
  }
  console.log('Installing Chromium…');
  const aptGet = (...args: string[]) =>
    outcomeOf(
      startProcess('apt-get', ['-o', 'DPkg::Lock::Timeout=120', ...args], {
        DEBIAN_FRONTEND: 'noninteractive',
      }),
    );
  const updated = await aptGet('update');
  const installed = await aptGet('install', '--yes', '--no-install-recommends', 'chromium');

  const found = findChromium();
  if (found) return found;
  const output = `${updated.output}\n${installed.output}`;
  throw new Problem(
    `Chromium could not be installed (see ${writeLog('chromium', output)}): ${INSTRUCTION}.`,
    output,
  );
}

/** Turns a browser that is there but will not start into a sentence. */
export function refuseToLaunch(error: Error): never {
  const log = writeLog('chromium', error.message);
  throw new Problem(
    `Chromium would not start (see ${log}): set CHROMIUM_PATH to one that does.`,
    error.message,
  );
}

const onPath = (name: string) =>
  String(process.env.PATH ?? '')
    .split(path.delimiter)
    .filter(Boolean)
    .map((folder) => path.join(folder, name));

function isProgram(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return statSync(file).isFile();
  } catch {
    return false;
  }
}
