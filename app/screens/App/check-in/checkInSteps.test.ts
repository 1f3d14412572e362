/*
 * Checks that extras are offered only while one with a price above 0 is not booked yet.
 */
import { canRequestAmenities } from './checkInSteps';

const extra = (id: string, price_amount: number) => ({ id, price_amount });

test.each([
  ['nothing is offered', [], [], false],
  ['everything is booked', ['1', '2'], [extra('1', 20), extra('2', 0)], false],
  ['only a free one is left', ['1'], [extra('1', 20), extra('2', 0)], false],
  ['a paid one is left', ['1'], [extra('1', 20), extra('2', 0), extra('3', 5)], true],
])('extras where %s', (_, booked, availableAmenities, expected) => {
  const booking = { current_premium_amenities: booked.map((id) => ({ id })) };
  // The amenities count as known in each case, so the two lists alone decide. The cast stands in
  // for the other fields of the context.
  const edits = { booking, availableAmenities, areAmenitiesKnown: true };
  expect(canRequestAmenities(edits as Parameters<typeof canRequestAmenities>[0])).toBe(expected);
});
