/*
 * Runs one identify event through the plugin and compares the whole result strictly, so a dropped
 * trait must be absent and not merely undefined.
 */
import { SanitizedBrazePlugin } from './SanitizedBrazePlugin';

test('Braze gets only names and values that it takes, at any depth', () => {
  const traits = {
    $plan: 'p'.repeat(300),
    email: null,
    visits: [0, Number.NaN, { at: new Date(0), onPress() {} }],
    isHost: false,
  };

  expect(new SanitizedBrazePlugin().execute({ type: 'identify', userId: '7', traits })).toStrictEqual({
    type: 'identify',
    userId: '7',
    traits: { plan: 'p'.repeat(255), visits: [0, { at: '1970-01-01T00:00:00.000Z' }], isHost: false },
  });
});
