import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { describeSuccess } from './describeSuccess';

/** Found in the booking after its answer got lost, so that nobody has written a message. */
const found = (kind: 'INSTANT' | 'REQUEST', requester: string) =>
  ({
    status: `EDIT_BOOKING_${kind}_CHANGE_SUCCESSFUL`,
    message: null,
    booking: { booking_update_request: { requested_by: { id: requester } }, pool: { user: { id: 'host' } } },
  }) as EditBookingAnswer;

test.each([
  ['a host’s own price that holds at once', found('INSTANT', 'host'), true, /was changed/, /updated/],
  ['one that the guest has yet to take', found('REQUEST', 'host'), true, /request sent/, /^Your guest has/],
  ['a host’s request', found('REQUEST', 'host'), false, /been sent/, /^Your guest has 24 hours/],
  ['a guest’s request', found('REQUEST', 'guest'), false, /been sent/, /^Your host has 24 hours/],
])('%s is announced as what it is', (_, answer, hasSpecialPrice, title, description) => {
  expect(describeSuccess(answer, hasSpecialPrice)).toMatchObject({
    title: expect.stringMatching(title),
    description: expect.stringMatching(description),
  });
});
