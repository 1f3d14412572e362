// Plain JavaScript, since it installs what runs the TypeScript.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const LOG = '.cache/logs/install.log';
/** npm reads it before the lock file. */
const ADDRESSES = path.join(root, 'npm-shrinkwrap.json');

function readJson(file) {
  try {
    return JSON.parse(fs.readFileSync(path.join(root, file), 'utf8'));
  } catch {
    return {};
  }
}

function isInstalled() {
  const { dependencies, devDependencies } = readJson('package.json');
  const locked = readJson('package-lock.json').packages ?? {};
  // npm writes this record last, so an interrupted install has none.
  const installed = readJson('node_modules/.package-lock.json').packages ?? {};
  const wanted = [
    ...Object.keys({ ...dependencies, ...devDependencies }).map((name) => `node_modules/${name}`),
    ...Object.keys(locked).filter((folder) => folder && !locked[folder].optional),
  ];
  return wanted.every(
    (folder) =>
      installed[folder] &&
      (!locked[folder] || locked[folder].version === installed[folder].version) &&
      fs.existsSync(path.join(root, folder)),
  );
}

/**
 * The lock file tells no addresses, since registries differ. npm would look each one up in the package's whole
 * history, which takes half of an installation.
 */
function writeAddresses() {
  const lock = readJson('package-lock.json');
  if (!lock.packages) return;
  for (const [folder, entry] of Object.entries(lock.packages)) {
    if (!entry.integrity) continue;
    const name = entry.name ?? folder.split('node_modules/').pop();
    entry.resolved = `https://registry/${name}/-/${path.basename(name)}-${entry.version}.tgz`;
  }
  fs.writeFileSync(ADDRESSES, JSON.stringify(lock));
}

function install() {
  fs.mkdirSync(path.dirname(path.join(root, LOG)), { recursive: true });
  const log = fs.openSync(path.join(root, LOG), 'w');
  // Unlike `npm ci` this keeps what is already right; --no-save leaves the lock file as it is.
  const runNpm = (...options) =>
    spawnSync('npm', ['install', '--no-save', '--include=dev', '--include=optional', ...options], {
      cwd: root,
      stdio: ['ignore', log, log],
      shell: process.platform === 'win32',
    });
  writeAddresses();
  let result = runNpm('--replace-registry-host=always');
  fs.rmSync(ADDRESSES, { force: true });
  // Some registries keep their files elsewhere.
  if (result.status !== 0 && fs.readFileSync(path.join(root, LOG), 'utf8').includes('E404'))
    result = runNpm();
  fs.closeSync(log);
  if (result.error) return 'npm could not be started: make sure it is on your PATH and try again.';
  if (result.status !== 0) {
    return `The packages could not be installed: check your connection and free disk space, then try again (details in ${LOG}).`;
  }
}

function installWhatIsMissing() {
  // An interrupted installation leaves it behind.
  fs.rmSync(ADDRESSES, { force: true });
  if (isInstalled()) return;
  console.log('Installing packages (a minute or so, the first time only)…');
  let problem;
  try {
    problem = install();
  } catch (error) {
    problem = `The packages could not be installed: make sure that you may write to this folder (${error.code}).`;
  }
  if (!problem) return;
  console.error(problem);
  process.exit(1);
}

module.exports = { installWhatIsMissing };
