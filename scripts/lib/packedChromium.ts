import { existsSync, mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { type Outcome, outcomeOf, startProcess } from './processes';
import { cacheFolder } from './workspace';

const PACKAGE = '@sparticuz/chromium';
/** The newest that takes every Node that we take. */
const VERSION = '147.0.0';

/**
 * The package's own libraries are for a machine that lacks them: where they are not needed, they may not fit.
 * Hinted, letters would have other widths than in a browser with windows.
 */
const STARTER = `#!/bin/sh
here=$(dirname "$0")
export FONTCONFIG_FILE="$here/fonts.conf"
"$here/chromium" --version >/dev/null 2>&1 || export LD_LIBRARY_PATH="$here/al2023/lib"
exec "$here/chromium" --font-render-hinting=none "$@"
`;

/** A machine without a single font would draw no text at all. */
const FONTS = `<?xml version="1.0"?>
<fontconfig>
  <include ignore_missing="yes">/etc/fonts/fonts.conf</include>
  <dir prefix="relative">fonts/fonts</dir>
  <cachedir prefix="xdg">fontconfig</cachedir>
</fontconfig>
`;

const home = () => path.join(cacheFolder('chromium'), VERSION);

/** A browser that npm brings ready to run, for people who may not install one. */
export function findPackedChromium() {
  const starter = path.join(home(), 'start');
  return existsSync(starter) ? starter : undefined;
}

/** Its folder appears at once and complete, whoever else fetches it or is interrupted. */
export async function fetchPackedChromium(): Promise<Outcome> {
  const draft = mkdtempSync(path.join(cacheFolder('chromium'), 'draft-'));
  const clear = () => rmSync(draft, { recursive: true, force: true, maxRetries: 3 });
  try {
    const fetching = run('npm', [
      'install',
      `${PACKAGE}@${VERSION}`,
      `--prefix=${draft}`,
      '--no-save',
      '--no-audit',
      '--ignore-scripts',
      // A machine without a connection is to hear of it soon.
      '--fetch-retries=1',
      '--fetch-retry-mintimeout=1000',
    ]);
    // Here, since npm has to be ended first.
    process.once('exit', clear);
    const fetched = await fetching;
    if (!fetched.ok) return fetched;

    const program = JSON.stringify(path.join(draft, 'node_modules', PACKAGE));
    const unpacked = await run(process.execPath, ['-e', `require(${program}).executablePath()`], {
      TMPDIR: draft,
      // Only there would it unpack its libraries.
      AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x',
    });
    if (!unpacked.ok) return unpacked;

    rmSync(path.join(draft, 'node_modules'), { recursive: true });
    writeFileSync(path.join(draft, 'fonts.conf'), FONTS);
    writeFileSync(path.join(draft, 'start'), STARTER, { mode: 0o755 });
    const started = await run(path.join(draft, 'start'), ['--version']);
    if (started.ok) settle(draft);
    return started;
  } finally {
    process.off('exit', clear);
    clear();
  }
}

function settle(draft: string) {
  try {
    renameSync(draft, home());
  } catch (error) {
    // Unless another run was first.
    if (!findPackedChromium()) throw error;
  }
}

const run = (...args: Parameters<typeof startProcess>) => outcomeOf(startProcess(...args));
