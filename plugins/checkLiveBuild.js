const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const SANDBOX_KEYS = ['pk_test_sandbox', 'sandbox'];

/** Stops a live build without all that the example file requires: its names without a "#". */
function checkLiveBuild(env) {
  const { EXPO_PUBLIC_LIVE: live, EXPO_PUBLIC_SANDBOX: hasSandbox } = env;
  if (!live || live === 'false' || hasSandbox === 'true') return;

  const example = readFileSync(join(__dirname, '../.env.example'), 'utf8');
  const missing = example
    .match(/^\w+(?==)/gm)
    .filter((name) => !env[name] || SANDBOX_KEYS.includes(env[name]));
  if (live !== 'true') missing.unshift('EXPO_PUBLIC_LIVE, which is "true" or "false"');
  if (missing.length === 0) return;

  const error = new Error(
    `A live build needs these settings, which .env.example explains:\n${missing.join('\n')}`,
  );
  // Expo prints an error of this name without its stack, which would begin with the whole list once more.
  error.name = 'ConfigError';
  throw error;
}

module.exports = { checkLiveBuild };
