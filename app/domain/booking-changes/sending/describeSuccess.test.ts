/*
 * Checks which title and description a change gets once the server has answered, with answers
 * built from a status, a requester and start times. Their message is null, so the descriptions are
 * the fallbacks of `describeSuccess`. The booking belongs to 'guest', so a requester 'host' makes
 * the guest the one who has to respond.
 */
import { millisecondsInHour } from 'date-fns/constants';
import { toSqlTime } from '@/components/utils/time/serverTimes';
import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { describeSuccess } from './describeSuccess';

/**
 * The table is built before `describeDeadline` reads the clock, so a start in exactly 24 hours
 * could already fall short of a day. The default of 25 leaves room for that.
 */
const inHours = (hours: number) => Date.now() + hours * millisecondsInHour;

/** An answer without a message, such as one that got lost and was found in the booking. */
const answer = (status: string, requester: string, edited_fields: object | null = null, startsIn = 25) =>
  ({
    status: `EDIT_BOOKING_${status}`,
    message: null,
    booking: {
      start_datetime_utc: toSqlTime(inHours(startsIn)),
      edited_fields,
      booking_update_request: { requested_by: { id: requester } },
      user: { id: 'guest' },
    },
  }) as EditBookingAnswer;
/**
 * `INSTANT_CHANGE` in the status settles that nobody is asked, before `edited_fields` is looked
 * at.
 */
const MADE = 'INSTANT_CHANGE_SUCCESSFUL';
const ASKED = 'REQUEST_CHANGE_SUCCESSFUL';
const at = (hours: number) => ({ start_datetime: new Date(inHours(hours)).toISOString() });

// The first pattern is for the title, the second for the description. The `{}` counts as a request
// although it names no new start, so the booked one decides.
test.each([
  ['a host’s own price that holds at once', answer(MADE, 'host'), true, /was changed/, /updated/],
  ['one that the guest has yet to take', answer(ASKED, 'host'), true, /request sent/, /^Your guest has/],
  ['a host’s request', answer(ASKED, 'host', at(30)), false, /been sent/, /^Your guest has 24 hours/],
  ['a guest’s request', answer(ASKED, 'guest'), false, /been sent/, /^Your host has 24 hours/],
  // These leave open which of the two it is.
  ['a change that nobody is asked for', answer('SUCCESSFUL', 'guest'), false, /was changed/, /updated/],
  ['one that waits for its host', answer('READY_APPROVE', 'guest', {}), false, /been sent/, /^Your host has/],
  // No answer can come once the visit has begun.
  ['one of a visit that is near', answer(ASKED, 'host', null, 23), true, /sent/, /if your guest doesn't/],
  ['one that brings the visit near', answer(ASKED, 'host', at(5)), false, /sent/, /if your guest doesn't/],
  ['one of a running visit', answer(ASKED, 'guest', at(30), -1), false, /sent/, /if your host doesn't/],
])('%s is announced as what it is', (_, received, hasSpecialPrice, title, description) => {
  expect(describeSuccess(received, hasSpecialPrice)).toMatchObject({
    title: expect.stringMatching(title),
    description: expect.stringMatching(description),
  });
});
