/**
 * Loads isInBuild afresh for each manifest and checks that the answers come from the native
 * constants, even though the mocked expo-constants claims hasFacebookKeys.
 */
const mockNative: Record<string, object> = {};

jest.mock('expo', () => ({ requireOptionalNativeModule: (name: string) => mockNative[name] ?? null }));
jest.mock('expo-constants', () => ({ expoConfig: { extra: { hasFacebookKeys: true } } }));

test.each([
  [
    'the keys that it was built with',
    { extra: { hasMapsKey: true, hasBrazeKeys: false } },
    [true, false, false],
  ],
  ['none where its configuration is missing', null, [false, false, false]],
])('an installed build has %s, whatever the running update says', (_, config, expected) => {
  mockNative.ExponentConstants = { manifest: config && JSON.stringify(config) };
  // The module keeps its switches after the first read, so without a reset the second case would
  // get the first one's answers.
  jest.resetModules();
  const { isInBuild }: typeof import('./isInBuild.android') = require('./isInBuild.android');

  expect([isInBuild('hasMapsKey'), isInBuild('hasBrazeKeys'), isInBuild('hasFacebookKeys')]).toEqual(
    expected,
  );
});
