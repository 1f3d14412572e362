/*
 * Checks the hourly price by weekday: 50 less the first entry's 10 percent is 45, on Sunday too,
 * despite its own 20. Months count from 0, so 6 is July.
 */
import { PaymentService } from './PaymentService';

const listing = {
  hourly_price: 50,
  discount_days: [
    { day_number: 1, discount_percentage: 10 },
    { day_number: 7, discount_percentage: 20 },
  ],
};

test.each([
  ['a Monday', new Date(2026, 6, 6), 45],
  ['a Sunday, at the first percentage', new Date(2026, 6, 5), 45],
  ['a Tuesday', new Date(2026, 6, 7), 50],
  ['no date', undefined, 50],
])('the hourly price on %s', (_day, date, price) => {
  expect(PaymentService.getHourlyPrice(listing, date)).toBe(price);
});
