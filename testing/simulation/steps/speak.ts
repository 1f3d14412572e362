/*
 * Sends a mutation for a host or the guest without using the phone, and puts the outcome into
 * words for the log. The field picks the input type and the selection from MUTATIONS, and its
 * answer is always aliased to "answer", so one piece of code can read them all.
 */
import { listingById } from '../../../sandbox/data/lookups';
import { ask } from '../../../sandbox/engine/ask';
import type { Course } from '../Course';

const ANSWER = '{ status message }';

/** With the type of its input, and what is asked of its answer. */
const MUTATIONS = {
  approveEditReservation: ['ApproveEditReservationInput', ANSWER],
  bookPool: ['BookPoolInput', ANSWER],
  cancelBookingSpecialOffer: ['CancelBookingSpecialOfferInput', ''],
  cancelEditReservationRequest: ['CancelEditReservationRequestInput', ANSWER],
  cancelReservation: ['CancelReservationInput', ANSWER],
  createBookingSpecialOffer: ['CreateBookingSpecialOfferInput', '{ id }'],
  declineEditReservation: ['DeclineEditReservationTypeInput', ANSWER],
  editBooking: ['EditBookingInput', ANSWER],
  selectHostCancellationCompensation: ['SelectHostCancellationCompensationInput', '{ status }'],
};

type Field = keyof typeof MUTATIONS;

/** On another phone. Says how it went, for the log. */
async function speak({ marketplace }: Course, userId: number, field: Field, data: object): Promise<string> {
  const [input, asked] = MUTATIONS[field];
  const { data: given, error } = await ask<{ answer: { status?: string; message?: string } | true }>(
    marketplace,
    `mutation ($data: ${input}!) { answer: ${field}(data: $data) ${asked} }`,
    { token: marketplace.sessions.open(userId, 'us'), variables: { data } },
  );
  // A bare true becomes an empty object, which counts as done below. A missing answer stays
  // missing and counts as not done.
  const answer = given?.answer === true ? {} : given?.answer;
  // Where there is a status it decides: "1" or anything containing "success" in any case is done,
  // "10" is not. Without one, an answer is done if it has no message.
  const isDone = answer?.status ? /success|^1$/i.test(answer.status) : answer && !answer.message;
  return isDone ? 'done' : `not done: ${error ?? answer?.message}`;
}

export function speakAsHost(course: Course, listingId: number, field: Field, data: object) {
  course.hasCompany = true;
  return speak(course, listingById(course.world, listingId).hostId, field, data);
}

export const speakAsGuest = (course: Course, field: Field, data: object) =>
  speak(course, course.guest.id, field, data);
