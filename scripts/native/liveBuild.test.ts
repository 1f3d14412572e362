/*
 * Loads the app's configuration as a live build would, under made-up settings, and checks which of
 * them it complains about. The example settings file is the base for all cases, and the last test
 * holds that file against the settings that the sources read.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { parseEnv } from 'node:util';
import { SANDBOX_KEY } from '../../app/platform/payments/sandboxKey';
import { REALTIME_KEY } from '../../sandbox/paths';
import { root } from '../lib/workspace';

const read = (file: string) => readFileSync(path.join(root, file), 'utf8');
const example = read('.env.example');
const copied = parseEnv(example) as Record<string, string>;
/**
 * Whatever the example leaves empty gets a web address, and `filled` is accepted as a whole.
 */
const filled = Object.fromEntries(
  Object.keys(copied).map((name) => [name, copied[name] || 'https://a.example/']),
);

/** The list that the builder reads, if the build stops. */
function findFaults(settings: Record<string, string>) {
  const { env } = process;
  // The environment is replaced, not added to, so this machine's own variables cannot hide a
  // missing one.
  process.env = { ...settings, NODE_ENV: 'test' };
  // Modules keep what they read when first loaded, so each call needs them fresh.
  jest.resetModules();
  try {
    require('../../app.config.js')({ projectRoot: root });
  } catch (error) {
    // The first line of the message is no setting; the rest are sorted to compare without regard
    // to order.
    return (error as Error).message.split('\n').slice(1).sort();
  } finally {
    process.env = env;
  }
}

test('a live build stops with one list of all that its settings lack', () => {
  // The example's own value for this one is accepted, so it is not among the faults.
  const { EXPO_PUBLIC_LIVE: _, ...blank } = copied;
  expect(findFaults(copied)).toEqual(Object.keys(blank).sort());
  expect(findFaults(filled)).toBeUndefined();
});

test.each([
  ['EXPO_PUBLIC_STRIPE_KEY_AU', SANDBOX_KEY],
  ['EXPO_PUBLIC_PUSHER_KEY', REALTIME_KEY],
  // The app would take it for live, and its invitations for a test.
  ['EXPO_PUBLIC_LIVE', 'yes'],
])('a live build is not made with %s=%s', (name, value) => {
  expect(findFaults({ ...filled, [name]: value })).toEqual([expect.stringContaining(name)]);
});

test('the example names every setting, and no other', () => {
  const sources = ['app.config.js', 'app/core/config.ts', 'korvane/staticHost.ts'].map(read).join();
  const settings = sources.matchAll(/\benv\.([A-Z]\w+)/g);
  // Settings that are commented out with `# ` count as named too.
  const named = example.matchAll(/^(?:# )?([A-Z_]+)=/gm);
  const namesOf = (matches: Iterable<RegExpExecArray>) =>
    [...new Set([...matches].map(([, name]) => name))].sort();

  expect(namesOf(named)).toEqual(namesOf(settings));
});
