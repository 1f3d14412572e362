/*
 * Picks the browser executable that Playwright is to launch: the one CHROMIUM_PATH names, else an
 * installed one that answers `--version`, else one obtained through apt or npm. Each source is
 * asked only when the one before gave undefined, while a wrong CHROMIUM_PATH throws at once and
 * never falls through. When nothing works, callers get a Problem that says what to do, with the
 * tools' output where a tool ran.
 */
import { accessSync, constants, statSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';
import { Problem } from './Problem';
import { fetchPackedChromium, findPackedChromium } from './packedChromium';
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
  const executablePath = chosenChromium() ?? (await installedChromium()) ?? (await obtainChromium());
  return { executablePath, args: ['--disable-quic'] };
}

/** The same, seen to start: a long command learns at once that it lacks a browser. */
export async function provenChromium() {
  const options = await chromiumOptions();
  const { chromium } = await import('playwright-core');
  const browser = await chromium.launch(options).catch(refuseToLaunch);
  await browser.close();
  return options;
}

function chosenChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  // An empty CHROMIUM_PATH counts as unset: both give undefined, which lets the search go on.
  if (!chosen || isProgram(chosen)) return chosen || undefined;
  throw new Problem(`CHROMIUM_PATH names "${chosen}", which is not a program: correct it, or unset it.`);
}

/** Ubuntu, for one, puts a program of that name where it only says how to get one. */
async function installedChromium() {
  // Names come before folders: `chromium` is tried in all of PATH before `chromium-browser` in any
  // of it. Candidates start one after another, so the first that works ends the search.
  for (const file of [...NAMES.flatMap(onPath), ...MAC_PLACES].filter(isProgram)) {
    if ((await outcomeOf(startProcess(file, ['--version']))).ok) return file;
  }
}

async function obtainChromium() {
  const packed = findPackedChromium();
  if (packed) return packed;

  const outputs: string[] = [];
  if (process.getuid?.() === 0 && onPath('apt-get').some(isProgram)) {
    console.log('Installing Chromium…');
    outputs.push(await installByApt());
    // What apt reported decides nothing: if no browser starts now, the download below still gets
    // its turn.
    const installed = await installedChromium();
    if (installed) return installed;
  }
  if (process.platform === 'linux' && process.arch === 'x64') {
    console.log('Fetching Chromium…');
    outputs.push((await fetchPackedChromium()).output);
    // Looks for the finished folder rather than at the outcome, so a browser that another run put
    // there meanwhile serves as well.
    const fetched = findPackedChromium();
    if (fetched) return fetched;
  }

  // Nothing was tried, as on a Mac without Chrome, so there is no log to point to.
  if (outputs.length === 0) throw new Problem(`No Chromium was found: ${INSTRUCTION}.`);
  const output = outputs.join('\n\n');
  throw new Problem(
    `Chromium is missing and could not be installed (see ${writeLog('chromium', output)}): ${INSTRUCTION}.`,
    output,
  );
}

async function installByApt() {
  const aptGet = (...args: string[]) =>
    outcomeOf(
      startProcess('apt-get', ['-o', 'DPkg::Lock::Timeout=120', ...args], {
        DEBIAN_FRONTEND: 'noninteractive',
      }),
    );
  const updated = await aptGet('update');
  const installed = await aptGet('install', '--yes', '--no-install-recommends', 'chromium');
  return `${updated.output}\n${installed.output}`;
}

/** Turns a browser that is there but will not start into a sentence. */
export function refuseToLaunch(error: Error): never {
  // Since this returns never, `launch(options).catch(refuseToLaunch)` keeps the type of a browser.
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
    // A folder passes the check above too, because there the execute bit means that it may be
    // entered.
    return statSync(file).isFile();
  } catch {
    return false;
  }
}
