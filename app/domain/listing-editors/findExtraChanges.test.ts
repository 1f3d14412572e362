/*
 * Compares an extra before and after editing, and expects only the edited fields back, with amount
 * and price type as a pair.
 */
import { findExtraChanges } from './findExtraChanges';

const grill = { title: 'Grill', description: '', price_amount: 25, price_type: 'PerHour' };
/**
 * At 0 both sides count as free, so losing the price type in the last case is no change.
 */
const free = { ...grill, price_amount: 0 };

test.each([
  ['nothing', grill, grill, {}],
  ['the name', grill, { ...grill, title: 'Barbecue' }, { title: 'Barbecue' }],
  ['the amount', grill, { ...grill, price_amount: 30 }, { price_amount: 30, price_type: 'PerHour' }],
  ['what it is paid for', grill, { ...grill, price_type: 'Flat' }, { price_amount: 25, price_type: 'Flat' }],
  ['nothing of what is free', free, { ...free, price_type: undefined }, {}],
])('who has changed %s leaves all else to what is stored', (_, before, after, changes) =>
  expect(findExtraChanges<typeof before | typeof after>(before, after)).toEqual(changes),
);
