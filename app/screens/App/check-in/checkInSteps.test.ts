import { canRequestAmenities } from './checkInSteps';

const extra = (id: string, price_amount: number) => ({ id, price_amount });

test.each([
  ['nothing is offered', [], [], false],
  ['everything is booked', ['1', '2'], [extra('1', 20), extra('2', 0)], false],
  ['only a free one is left', ['1'], [extra('1', 20), extra('2', 0)], false],
  ['a paid one is left, and the booked one no longer on sale', ['1'], [extra('3', 5)], true],
  ['a paid one waits for approval', [], [{ ...extra('1', 20), is_pending_approval: true }], false],
  ['a paid one is left', ['1'], [extra('1', 20), extra('2', 0), extra('3', 5)], true],
])('extras where %s', (_, booked, enabled_premium_amenities, expected) => {
  const current_premium_amenities = booked.map((id) => ({ id }));
  expect(canRequestAmenities({ current_premium_amenities, poolPrivate: { enabled_premium_amenities } })).toBe(
    expected,
  );
});
