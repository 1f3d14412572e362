/*
 * Pins the order in which a flag is read: value, then default, then off.
 */
import { FeatureFlags, getFeatureFlagFromList } from './FeatureFlags';

const name = FeatureFlags.MEMBERSHIPS;

// A null value falls through to the default, whereas false stands. The last row ignores the
// server's false, because a test build is not production.
test.each([
  { flags: [{ name, value: null, default_value: true }], options: {}, isOn: true },
  { flags: [{ name, value: false, default_value: true }], options: {}, isOn: false },
  { flags: [{ name: 'another', value: true }], options: {}, isOn: false },
  { flags: undefined, options: {}, isOn: false },
  { flags: [{ name, value: false }], options: { onlyProd: true }, isOn: true },
])('in a test build, $flags with $options reads $isOn', ({ flags, options, isOn }) => {
  expect(getFeatureFlagFromList(flags, name, options)).toBe(isOn);
});
