/*
 * Checks what planDetails offers for one booking as the clock, the viewer and a few fields change.
 * The first table covers whether a refund is offered and open, the second whether the price shows.
 * Both lay their changes over the same confirmed stay.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { planDetails } from './planDetails';

type Planned = Parameters<typeof planDetails>[0];

/**
 * Hours on the day of the stay, which runs from 13:00 to 16:00 UTC: one before it, one within it,
 * one after it.
 */
const [BEFORE, DURING, AFTER] = ['12:00', '14:00', '17:00'];
const HOST = { isHost: true, isPrime: false };
const GUEST = { isHost: false, isPrime: true };
const FRIEND = { isHost: false, isPrime: false };

const stay: Planned = {
  status: BookingStatuses.Confirmed,
  booking_status: 'Confirmed',
  start_datetime_utc: '2031-07-05 13:00:00',
  end_datetime_utc: '2031-07-05 16:00:00',
  is_in_refund_window: true,
  security_deposit: null,
  cancelled_by_role: null,
  booking_host_cancellation: null,
  cancelRefund: null,
  confirmed_at: '2031-07-01 13:00:00',
};
const cancelled = { status: BookingStatuses.Cancelled, cancelled_by_role: 'Swimmer' } as const;
/**
 * The status stays Confirmed here, so this is a stay that took place and of which $25.00 was given
 * back, not a cancelled one.
 */
const refunded = {
  cancelRefund: {
    canceledAt: '2031-07-05 16:30:00',
    cardRefundAmount: 2500,
    creditsRefundAmount: 0,
    klarnaRefundAmount: 0,
    klarnaFees: 0,
    depositRefundAmount: 0,
  },
} as Partial<Planned>;
const closed = { is_in_refund_window: false };

// planDetails reads Date.now(), and setSystemTime works only while the fake timers are on.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Neither of the two results implies the other. During the stay a host is offered a refund that is
// not open yet, while for a friend it is open but not offered.
test.each<[string, typeof HOST, time: string, Partial<Planned>, isOffered: boolean, isOpen: boolean]>([
  ['a host gives money back once the stay is over', HOST, AFTER, {}, true, true],
  ['and not while it runs', HOST, DURING, {}, true, false],
  ['nor twice', HOST, AFTER, refunded, false, true],
  ['nor when the time for it is up', HOST, AFTER, closed, true, false],
  ['a host is kind to who cancelled too late', HOST, BEFORE, cancelled, true, true],
  ['and owes nothing to who did so in time', HOST, BEFORE, { ...cancelled, ...closed }, false, false],
  ['a guest asks as soon as something can go wrong', GUEST, DURING, {}, true, true],
  ['and not before', GUEST, BEFORE, {}, false, false],
  ['nor when it is too late', GUEST, AFTER, closed, false, false],
  ['a friend who came along asks for nothing', FRIEND, AFTER, {}, false, true],
])('%s', (_, viewer, time, changes, isOffered, isOpen) => {
  // The Z matters: the booking's times are in UTC, and without it the hour would be read in the
  // zone of the machine.
  jest.setSystemTime(new Date(`2031-07-05T${time}:00Z`));
  expect(planDetails({ ...stay, ...changes }, viewer).refund).toEqual({ isOffered, isOpen });
});

// The first two rows differ in confirmed_at alone, which decides whether a cancelled booking had
// been paid for. The third adds a refund, which leaves the host no earnings to read.
test.each<[string, typeof HOST, Partial<Planned>, showsPrice: boolean]>([
  ['a host reads what a late cancellation has earned', HOST, cancelled, true],
  ['and nothing of a request that nobody had paid for', HOST, { ...cancelled, confirmed_at: null }, false],
  ['nor of one that they gave back', HOST, { ...cancelled, ...refunded }, false],
  ['and what a request would earn', HOST, { status: BookingStatuses.Pending, confirmed_at: null }, true],
])('%s', (_, viewer, changes, showsPrice) => {
  // One hour before the start, so the pending request still lies ahead.
  jest.setSystemTime(new Date('2031-07-05T12:00:00Z'));
  expect(planDetails({ ...stay, ...changes }, viewer).showsPrice).toBe(showsPrice);
});
