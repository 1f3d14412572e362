/*
 * Checks each title from both sides, for the guest and for the host, with the clock stopped at a
 * moment when the day in UTC and in Toronto differ. Each row gives a status, a time span with an
 * optional requester, and the two expected titles.
 */
import { getHeaderTitle } from './getHeaderTitle';

// In Toronto, half an hour before midnight.
const NOW = new Date('2031-07-03T03:30:00Z');

// The titles depend on the current time, so a running clock would change the results.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/**
 * Ended at 03:00 UTC, half an hour before `NOW`.
 */
const EARLIER = ['2031-07-03 01:00:00', '2031-07-03 03:00:00'] as const;
/**
 * Starts at 23:45 on July 2 in Toronto, the same day as `NOW` there, although UTC already has July
 * 3.
 */
const TODAY = ['2031-07-03 03:45:00', '2031-07-03 06:00:00'] as const;
// Still today in Los Angeles.
const TOMORROW = ['2031-07-03 04:30:00', '2031-07-03 06:00:00'] as const;

/**
 * The third entry is the requester's id. It matches the booking's user, so the host has to answer.
 */
const ASKED = [...TOMORROW, 'guest'] as const;
/**
 * This id is not the booking's user, so the answer is up to the guest.
 */
const ANSWERED = [...TOMORROW, 'host'] as const;

test.each([
  [0, ASKED, 'This reservation is awaiting host approval', 'This reservation is awaiting your approval'],
  [0, ANSWERED, 'This reservation is awaiting your approval', 'This reservation is awaiting guest approval'],
  [3, TODAY, 'Your booking is today!', 'Kim is coming for a reservation'],
  [3, TOMORROW, 'Your booking is confirmed', 'Kim is coming for a reservation'],
  // Not paid yet, so the guest reads the word of its badge.
  [1, TODAY, undefined, 'Kim is coming for a reservation'],
  [11, EARLIER, 'Your request has expired', 'This request has expired'],
  [3, EARLIER, 'Hope you enjoyed your Lagunex!', 'Kim has completed their Lagunex!'],
  [6, EARLIER, 'Hope you enjoyed your Lagunex!', 'Kim has completed their Lagunex!'],
  [10, TOMORROW, 'This booking was cancelled', 'This booking was cancelled'],
  [53, TOMORROW, 'This booking was cancelled', 'This booking was cancelled'],
  [54, TOMORROW, 'This booking was cancelled', 'This booking was cancelled'],
  [2, TOMORROW, undefined, undefined],
])(
  'status %i, %j: the guest reads "%s" and the host "%s"',
  (status, [start, end, changedBy], forGuest, forHost) => {
    const reservation = {
      status,
      start_datetime_utc: start,
      end_datetime_utc: end,
      user: { id: 'guest', formatted_name: 'Kim' },
      booking_update_request: changedBy && { requested_by: { id: changedBy } },
      poolPrivate: { time_zone: 'America/Toronto' },
    } as Parameters<typeof getHeaderTitle>[0];
    expect([getHeaderTitle(reservation, false), getHeaderTitle(reservation, true)]).toEqual([
      forGuest,
      forHost,
    ]);
  },
);
