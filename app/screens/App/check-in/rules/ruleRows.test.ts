import { getHouseRuleRows } from './ruleRows';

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
