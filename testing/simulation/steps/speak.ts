import { listingById } from '../../../sandbox/data/lookups';
import { ask } from '../../../sandbox/engine/ask';
import type { Course } from '../Course';

const INPUTS = {
  approveEditReservation: 'ApproveEditReservationInput',
  bookPool: 'BookPoolInput',
  cancelEditReservationRequest: 'CancelEditReservationRequestInput',
  cancelReservation: 'CancelReservationInput',
  declineEditReservation: 'DeclineEditReservationTypeInput',
  editBooking: 'EditBookingInput',
};

const DONE = /success/i;

/** On another phone. Says how it went, for the log. */
async function speak(
  { marketplace }: Course,
  userId: number,
  field: keyof typeof INPUTS,
  data: object,
): Promise<string> {
  const { data: answer, error } = await ask<{ answer: { status: string; message: string | null } }>(
    marketplace,
    `mutation ($data: ${INPUTS[field]}!) { answer: ${field}(data: $data) { status message } }`,
    { token: marketplace.sessions.open(userId, 'us'), variables: { data } },
  );
  const { status = '', message } = answer?.answer ?? {};
  return DONE.test(status) ? 'done' : `not done: ${error ?? message}`;
}

export const speakAsHost = (course: Course, listingId: number, field: keyof typeof INPUTS, data: object) =>
  speak(course, listingById(course.world, listingId).hostId, field, data);

export const speakAsGuest = (course: Course, field: keyof typeof INPUTS, data: object) =>
  speak(course, course.guest.id, field, data);
