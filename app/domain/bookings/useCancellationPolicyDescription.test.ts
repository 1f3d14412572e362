/*
 * Checks the sentences that the cancellation policy hook writes for each screen, and the moment at
 * which the checkout stops promising a refund. Clock and phone zone are pinned before each test
 * and released after it, because the hook reads both while it renders. Most cases share one policy
 * of 24 hours and one booking, and change a single term at a time.
 */
import { renderHook } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { BookingStatuses } from './BookingStatuses';
import { useCancellationPolicyDescription } from './useCancellationPolicyDescription';

/**
 * A text on purpose: the hook has to turn it into a number.
 */
const policy = { hours: '24' };
/**
 * The start is 21:00 UTC on 6 June, in summer time, so the deadline of 24 hours falls at 21:00 UTC
 * on 5 June.
 */
const booking = { date: '2024-06-06', time: '2:00 PM', timezone: 'America/Los_Angeles' };

const describePolicy = (...terms: Parameters<typeof useCancellationPolicyDescription>) =>
  renderHook(() => useCancellationPolicyDescription(...terms)).result.current;

beforeEach(() => {
  // Days ahead of the deadline, so a refund is still open unless a test moves the clock.
  jest.useFakeTimers({ now: new Date('2024-06-01T12:00:00Z') });
  // The phone shares the booking's zone, so deadlines carry no place name by default.
  simulator.set({ timeZone: 'America/Los_Angeles' });
});
afterEach(() => {
  jest.useRealTimers();
  simulator.set({ timeZone: undefined });
});

test('each screen has its own sentence', () => {
  // Without a booking there is no deadline to name, so the sentences speak of hours before the
  // start.
  expect(describePolicy(policy, 'US', undefined, 2.5)).toEqual({
    title: 'Free cancellation',
    pdpDescription: 'Get a full refund if you cancel up to 24 hours before your booking.',
    checkoutDescription: "Get a full refund excluding Klarna's $2.50 transaction fee.",
    cancelDescription:
      "Full refund (Lagunex fees always 100% refundable in credits) to original payment method or Lagunex credit balance (excluding Klarna's $2.50 transaction fee) up to 24 hours before reservation start time.",
    cancelFlowDescription:
      'Only bookings canceled up to 24 hours before the check-in time are eligible for a refund.',
  });
});

test('without a policy no hours are promised', () => {
  // The booking is given, yet without a policy no deadline can be derived from it.
  expect(describePolicy(null, 'US', booking, null, true)).toEqual({
    title: 'Free cancellation',
    pdpDescription: 'Get a full refund.',
    checkoutDescription: 'Get a full refund.',
    cancelDescription:
      'Full refund (including the service fees due to your premium pass) to original payment method or Lagunex credit balance.',
    cancelFlowDescription: 'Only bookings canceled before the check-in time are eligible for a refund.',
  });
});

// One hour checks the singular. Zero is a real policy whose hours are left out of the sentence.
test.each([
  [1, 'canceled up to 1 hour before the'],
  [0, 'canceled before the'],
])('of a policy of %d hours, bookings %s check-in time are refunded', (hours, words) => {
  const { title, cancelFlowDescription } = describePolicy({ hours });
  expect(title).toBe('Cancel anytime');
  expect(cancelFlowDescription).toContain(words);
});

// One minute before the deadline the refund still stands; at the exact instant it is gone. A
// pending booking then gets other words, and one without a time has no deadline at all.
test.each([
  ['2024-06-01T12:00:00Z', booking, 'Get a full refund if you cancel before 2:00 PM on June 5, 2024.'],
  ['2024-06-05T20:59:00Z', booking, 'Get a full refund if you cancel before 2:00 PM on June 5, 2024.'],
  ['2024-06-05T21:00:00Z', booking, 'This booking is non-refundable'],
  [
    '2024-06-05T21:00:00Z',
    { ...booking, status: BookingStatuses.Pending },
    'You can cancel for free until your host accepts. After that, this booking is non-refundable.',
  ],
  // The night before, the clocks went forward: 24 hours earlier they showed one hour less.
  [
    '2024-03-01T12:00:00Z',
    { ...booking, date: '2024-03-10' },
    'Get a full refund if you cancel before 1:00 PM on March 9, 2024.',
  ],
  ['2024-06-01T12:00:00Z', { ...booking, time: undefined }, 'Get a full refund.'],
])('at %s the checkout says of %j: %s', (now, moment, sentence) => {
  // Has to come before the hook renders, since it compares the deadline with the current time just
  // once.
  jest.setSystemTime(new Date(now));
  expect(describePolicy(policy, 'US', moment).checkoutDescription).toBe(sentence);
});

// The deadline is 2:00 PM on the space's own clocks in each case; the place is named when those
// clocks differ from the phone's.
test.each([
  ['America/Toronto', '2:00 PM on June 5, 2024, Toronto time.'],
  ['America/Argentina/Buenos_Aires', '2:00 PM on June 5, 2024, Buenos Aires time.'],
  // Another name for the same clocks.
  ['America/Vancouver', '2:00 PM on June 5, 2024.'],
  [null, '2:00 PM on June 5, 2024.'],
])('on a phone in Los Angeles, the deadline of a space in %s is %s', (timezone, deadline) => {
  const { checkoutDescription } = describePolicy(policy, 'US', { ...booking, timezone });
  expect(checkoutDescription).toBe(`Get a full refund if you cancel before ${deadline}`);
});
