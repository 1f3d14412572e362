import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { describeSuccess } from './describeSuccess';

/** An answer without a message, such as one that got lost and was found in the booking. */
const answer = (status: string, requester: string, edited_fields: object | null = null) =>
  ({
    status: `EDIT_BOOKING_${status}`,
    message: null,
    booking: {
      edited_fields,
      booking_update_request: { requested_by: { id: requester } },
      pool: { user: { id: 'host' } },
    },
  }) as EditBookingAnswer;
const MADE = 'INSTANT_CHANGE_SUCCESSFUL';
const ASKED = 'REQUEST_CHANGE_SUCCESSFUL';

test.each([
  ['a host’s own price that holds at once', answer(MADE, 'host'), true, /was changed/, /updated/],
  ['one that the guest has yet to take', answer(ASKED, 'host'), true, /request sent/, /^Your guest has/],
  ['a host’s request', answer(ASKED, 'host'), false, /been sent/, /^Your guest has 24 hours/],
  ['a guest’s request', answer(ASKED, 'guest'), false, /been sent/, /^Your host has 24 hours/],
  // These leave open which of the two it is.
  ['a change that nobody is asked for', answer('SUCCESSFUL', 'guest'), false, /was changed/, /updated/],
  ['one that waits for its host', answer('READY_APPROVE', 'guest', {}), false, /been sent/, /^Your host has/],
])('%s is announced as what it is', (_, received, hasSpecialPrice, title, description) => {
  expect(describeSuccess(received, hasSpecialPrice)).toMatchObject({
    title: expect.stringMatching(title),
    description: expect.stringMatching(description),
  });
});
