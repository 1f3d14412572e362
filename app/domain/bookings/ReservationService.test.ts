/*
 * Pins the cancellation deadline, full cover by a pass, and the change from UTC to the listing's
 * local time. The expected hours rest on the listing's zone, not on the zone of the machine that
 * runs the tests.
 */
import { ReservationService } from './ReservationService';

const { getReservationDateAndTime, isCompletelyCoveredWithPass, isNotIntoCancellationPolicy } =
  ReservationService;

afterEach(() => jest.useRealTimers());

// The deadline is the start minus the policy's hours, and that very moment is already too late.
// Hours may come as text. Zero hours put the deadline at the start itself, whereas a missing
// policy puts it at now, which is never in time.
test.each([
  [24, '2031-07-03T17:59:59Z', true],
  [24, '2031-07-03T18:00:00Z', false],
  ['48', '2031-07-02T17:59:59Z', true],
  ['48', '2031-07-02T18:00:00Z', false],
  [0, '2031-07-04T17:59:59Z', true],
  [undefined, '2031-07-01T00:00:00Z', false],
])('under a policy of %p hours, at %s a cancellation is in time: %p', (hours, now, inTime) => {
  jest.useFakeTimers({ now: new Date(now) });
  const cancellation_policy = hours === undefined ? null : { hours };
  const reservation = { start_datetime_utc: '2031-07-04 18:00:00', poolPrivate: { cancellation_policy } };
  expect(isNotIntoCancellationPolicy(reservation)).toBe(inTime);
});

test.each([
  ['7', 0, true],
  ['7', 12.5, false],
  [null, 0, false],
])('with pass %p and a total of %p, the pass pays for all: %p', (guest_pass_id, total, covered) => {
  expect(isCompletelyCoveredWithPass({ guest_pass_id, reservation_price_total: total })).toBe(covered);
});

// In Los Angeles 03:15 UTC is 20:15 on the day before, and 20.25 is rounded to 20.3. An end at
// midnight reads 0 here. Without a zone, the texts are empty and the numbers 0.
test.each([
  ['America/Los_Angeles', '01:30', '03:15', ['Jul 3', '18:30:00', 18.5, '20:15:00', 20.3]],
  ['America/New_York', '02:00', '04:00', ['Jul 3', '22:00:00', 22, '00:00:00', 0]],
  ['Australia/Sydney', '01:30', '03:45', ['Jul 4', '11:30:00', 11.5, '13:45:00', 13.8]],
  [null, '01:30', '03:15', ['', '', 0, '', 0]],
])('in %s a booking from %s to %s (UTC) reads %j', (time_zone, from, to, expected) => {
  const { date, startTime, startNumber, endTime, endNumber } = getReservationDateAndTime({
    start_datetime_utc: `2031-07-04 ${from}:00`,
    end_datetime_utc: `2031-07-04 ${to}:00`,
    poolPrivate: { time_zone },
  });
  expect([date, startTime, startNumber, endTime, endNumber]).toEqual(expected);
});
