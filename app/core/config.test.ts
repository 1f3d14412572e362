/*
 * Loads the configuration anew under chosen environment settings and checks where its addresses
 * lead. The names that a live build requires come from the example environment file, so a name
 * added there is covered too.
 */
import { readFileSync } from 'node:fs';

const example = readFileSync(require.resolve('../../.env.example'), 'utf8');
/**
 * A line that begins with a comment sign does not match, so a setting that is commented out there
 * does not count as required.
 */
const required = example.match(/^EXPO_PUBLIC_\w+(?==)/gm) ?? [];

function readConfig(settings: Record<string, string>): typeof import('./config').config {
  const { env } = process;
  process.env = { ...env, ...settings };
  // The module reads the environment while it loads, so without this reset require would give back
  // the configuration of an earlier call.
  jest.resetModules();
  try {
    return require('./config').config;
  } finally {
    process.env = env;
  }
}

test('a live build with what it requires leads nobody to the sandbox, least of all a card', () => {
  const given = Object.fromEntries(required.map((name) => [name, `https://given.example/${name}`]));
  const live = readConfig({ ...given, EXPO_PUBLIC_LIVE: 'true' });

  const isNowhere = (address: string) => !address || /localhost|sandbox|\.test\b/.test(address);
  const lost = Object.entries(readConfig({})).filter(
    ([name, value]) => value && isNowhere(live[name as keyof typeof live]),
  );
  // A test build's, and the browser's.
  expect(lost.map(([name]) => name)).toEqual(['REFERRAL_SITE_STAGING', 'MAP_TILES_URL']);
  expect(live).toMatchObject({
    STRIPE_API_HOST: 'https://api.stripe.com',
    GOOGLE_MAPS_API_HOST: 'https://maps.googleapis.com',
    WEATHER_API_HOST: 'https://api.openweathermap.org',
  });
});

test.each([
  ['a test build', {}],
  ['a live build that is measured', { EXPO_PUBLIC_LIVE: 'true', EXPO_PUBLIC_SANDBOX: 'true' }],
])('%s takes its cards to the sandbox', (_build, settings) => {
  expect(readConfig(settings).STRIPE_API_HOST).toBe('http://localhost:4700/cards');
});
