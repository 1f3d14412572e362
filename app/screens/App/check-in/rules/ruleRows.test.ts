/*
 * Checks which rows the rules of a host turn into, and which safety rules a kind of place gets.
 */
import { getHouseRuleRows, getSafetyRules } from './ruleRows';

// Only an active rule with a plain `false` becomes a row: `null`, `true` and the inactive one drop
// out. The host's own words keep their row at the end.
test('guests agree to what the host forbids, and to nothing that the host has left open', () => {
  const rule = { icon: 'DIVING', active: true };
  const rows = getHouseRuleRows(
    {
      rule_settings: [
        { ...rule, name: 'Smoking', is_allowed: false },
        { ...rule, name: 'Parties', is_allowed: null },
        { ...rule, name: 'Alcohol', is_allowed: true },
        { ...rule, name: 'Nudity', is_allowed: false, active: false },
      ],
    },
    jest.fn(),
  );
  expect(rows.map(({ text }) => text)).toEqual(['No Smoking', 'Additional Rules']);
});

// A kind that is not known counts as a place with water, so it gets three rules instead of two.
test.each([
  ...['pool', 'privateLake', 'home', 'nivlo', 'dockedBoat', undefined].map((type) => [type, 1] as const),
  ...['tennisCourt', 'musicStudio', 'homeGym', 'kitchen', 'pcBackyard'].map((type) => [type, 0] as const),
])('who checks in at a place of the kind %s is asked about swimming: %i', (type, count) => {
  const rules = getSafetyRules(type);
  expect(rules.filter(({ description }) => /knows how to swim/.test(description ?? ''))).toHaveLength(count);
  expect(rules).toHaveLength(2 + count);
});
