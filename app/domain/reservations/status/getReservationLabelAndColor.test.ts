/*
 * Checks the words of the pill for pairs of status and end, with or without a change request and
 * the today flag. Colours need only be strings.
 */
import { getReservationLabelAndColor } from './getReservationLabelAndColor';

beforeEach(() => jest.useFakeTimers({ now: new Date('2031-07-04T19:00:00Z') }));

/**
 * One hour after the frozen clock, and the next one an hour before it.
 */
const LATER = '2031-07-04 20:00:00';
const EARLIER = '2031-07-04 18:00:00';
/**
 * The host below has the id 9, so `asked('1')` is a request from the guest's side.
 */
const asked = (id: string) => ({ booking_update_request: { requested_by: { id } } });

test.each<[number, string, string, object, boolean]>([
  [3, LATER, 'UPCOMING', {}, false],
  [3, LATER, 'TODAY', {}, true],
  [3, EARLIER, 'RECENTLY COMPLETED', {}, true],
  [3, LATER, 'AWAITING GUEST APPROVAL', asked('9'), true],
  [3, LATER, 'AWAITING HOST APPROVAL', asked('1'), false],
  [0, LATER, 'PENDING', asked('1'), true],
  [0, LATER, 'TODAY', {}, true],
  [5, LATER, 'CANCELLED', {}, true],
  [53, LATER, 'PENDING', {}, true],
  [9, LATER, 'PRE APPROVED', {}, false],
])('status %i, which ends at %s, reads "%s"', (status, end_datetime_utc, label, more, isToday) => {
  const booking = { status, end_datetime_utc, ...more };
  for (const listing of ['pool', 'poolPrivate'])
    expect(getReservationLabelAndColor({ ...booking, [listing]: { user: { id: '9' } } }, isToday)).toEqual({
      statusLabel: label,
      statusColor: expect.any(String),
    });
});
