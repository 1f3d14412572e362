/*
 * Checks the lines that describeCancelled gives after a cancellation by the guest. The first table
 * varies the refund, the pass sold with the booking and the hours on the guest's pass. The second
 * keeps payment and refund fixed and varies start, listing and expected policy. Both compare the
 * whole array, so an extra line fails as well as a wrong word.
 */
import type { Amounts } from '@/domain/refunds/readCancellation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { describeCancelled } from './describeCancelled';

const poolPrivate = { id: '3', country_code: 'US' } as Reservation['poolPrivate'];
const passWith = (hours_left: number, state = 'PAID') => ({ state, hours_left }) as Reservation['guestPass'];
/**
 * The hours drop from 6 to 0 in the rows that use this, and a drop adds no line about hours.
 */
const soldWith = { upsold_pass_id: '2', guestPass: passWith(6, 'PENDING') };
const nothing = { cash: 0, credits: 0 };

/**
 * The order matters: the two %j in the test title take the first two members, the lines and the
 * refund.
 */
type Case = [lines: string[], refund: Amounts | undefined, before: Partial<Reservation>, hoursLeft: number];

test.each<Case>([
  [[], nothing, {}, 0],
  [['Your reservation shows what you get back.'], undefined, {}, 0],
  [
    ['A total of $0.50 will be refunded in cash and $5.00 in credits immediately.'],
    { cash: 0.5, credits: 5 },
    {},
    0,
  ],
  [
    ['A total of $25.00 will be refunded in credits immediately. Your Pass has also been canceled.'],
    { cash: 0, credits: 25 },
    soldWith,
    0,
  ],
  [['Your Pass has been canceled.'], nothing, soldWith, 0],
  [
    ['Hours have been refunded to your Pass. You now have 5 hours remaining.'],
    nothing,
    { guestPass: passWith(3) },
    5,
  ],
  [[], nothing, { guestPass: passWith(3) }, 3],
])('%j after a refund of %j', (lines, refund, before, hoursLeft) => {
  // What was paid is set to the refund itself, so no line about lost money is expected.
  const described = describeCancelled({
    reservation: { poolPrivate, upsold_pass_id: null, guestPass: null, ...before },
    outcome: {
      cancelledBy: 'guest',
      booking: { guestPass: passWith(hoursLeft), poolPrivate } as Reservation,
      paid: refund,
      refund,
    },
    expected: { isUnpaid: false, isWithinPolicy: true, hasChosenCredits: false },
  });
  expect(described).toEqual(lines);
});

const [AHEAD, PAST] = ['2199-07-04 19:00:00', '2024-07-04 19:00:00'];
const policy = { cancellation_policy: { hours: 24 } };
const gone = { id: '', cancellation_policy: null };
const toCome = 'Your reservation shows what you get back.';

const lost = 'You paid $236.50 in cash and $10.00 in credits.';

// isWithinPolicy is what was expected before the cancellation. In the second row it is true
// although the start has passed, hence the sentence about the free period.
test.each([
  ['in time is still to come', AHEAD, policy, true, toCome],
  ['too late is lost', PAST, policy, true, `The free cancellation period was over by then. ${lost}`],
  ['in time, of a listing that is gone, is still to come', AHEAD, gone, true, toCome],
  ['too late, of a listing that is gone, is lost', AHEAD, gone, false, lost],
])('money that has not come back after a cancellation %s', (_, start, changes, isWithinPolicy, cost) => {
  const listing = { ...poolPrivate, ...changes };
  const described = describeCancelled({
    reservation: { poolPrivate, upsold_pass_id: null, guestPass: null },
    outcome: {
      cancelledBy: 'guest',
      booking: { start_datetime_utc: start, poolPrivate: listing } as Reservation,
      paid: { cash: 236.5, credits: 10 },
      // With the service fee.
      refund: { cash: 0, credits: 31.5 },
    },
    expected: { isUnpaid: false, isWithinPolicy, hasChosenCredits: false },
  });
  expect(described).toEqual([cost, 'A total of $31.50 will be refunded in credits immediately.']);
});
