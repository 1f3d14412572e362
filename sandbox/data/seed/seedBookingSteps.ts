/*
 * Turns the present state of seeded bookings into the system messages that would have led there.
 * The steps are worked out from status, times, cancellation and change request, then described and
 * added to the conversation, leaving out those still to come. It relies on rooms that earlier
 * messages have opened, so other talk has to be seeded first.
 */
import { choiceEndOf } from '../../booking/planRefund';
import { offerFor } from '../../booking/specialOffers';
import { addMessage } from '../../messages/addMessage';
import { findRoom } from '../../messages/roomOf';
import { describeStep, type Step } from '../../messages/systemMessages';
import { ANSWER_HOURS, type Booking, BookingStatus, isInquiry } from '../Booking';
import { bookingsOfGuest, bookingsOfHost, demoUser, listingById } from '../lookups';
import { HOUR, MINUTE, shifted } from '../time';
import type { World } from '../World';

/**
 * A special offer takes precedence over a pre-approval: with an offer, the status is not looked
 * at. With neither, only the question is told.
 */
function stepsOfInquiry(world: World, { id, createdAt, status }: Booking, answeredAt: Date): Step[] {
  const offer = offerFor(world, id);
  const asked: Step = { kind: 'BookingInquiryCreated', by: 'guest', at: createdAt };
  if (offer)
    return [
      asked,
      { kind: 'SpecialOfferCreated', by: 'host', at: offer.createdAt, specialOfferId: offer.id },
    ];
  const isApproved = status === BookingStatus.PreApproved;
  return isApproved ? [asked, { kind: 'BookingPreApproved', by: 'host', at: answeredAt }] : [asked];
}

/** What has become of a seeded booking until now, told from how it stands. */
function stepsOf(world: World, booking: Booking): Step[] {
  const { status, createdAt, confirmedAt, isInstant, end, cancellation, change, listingId } = booking;
  if (status === BookingStatus.PaymentFailed) return [];
  // Without a confirmation time, the answer is dated by the host's usual response time: a request
  // made at 10:00 to a host with 90 responseMinutes is answered at 11:30. Declined, approved and
  // pre-approved bookings need this.
  const answeredAt =
    confirmedAt ?? shifted(createdAt, listingById(world, listingId).responseMinutes * MINUTE);
  if (isInquiry(booking)) return stepsOfInquiry(world, booking, answeredAt);

  const expiredAt = shifted(createdAt, ANSWER_HOURS * HOUR);
  // Several entries can hold at once. A request that was confirmed and later canceled yields three
  // steps, while an instant booking has no request and its confirmation comes from the guest.
  const steps: (Step | false | null | undefined)[] = [
    !isInstant && { kind: 'BookingRequestCreated', by: 'guest', at: createdAt },
    (confirmedAt || status === BookingStatus.Approved) && {
      kind: 'BookingConfirmed',
      by: isInstant ? 'guest' : 'host',
      at: answeredAt,
    },
    status === BookingStatus.Declined && { kind: 'BookingRequestDeclined', by: 'host', at: answeredAt },
    status === BookingStatus.Expired && { kind: 'BookingRequestExpired', by: 'host', at: expiredAt },
    cancellation && {
      kind: 'BookingCanceled',
      by: cancellation.by,
      at: cancellation.at,
      choiceEnds: cancellation.compensation === 'NotSelected' ? choiceEndOf(cancellation) : undefined,
    },
    status === BookingStatus.Completed && { kind: 'BookingCompleted', by: 'host', at: shifted(end, HOUR) },
    change && { kind: 'BookingEditRequestCreated', by: change.by, at: change.at },
  ];
  return steps.filter((step) => !!step);
}

/** The demo users' conversations tell what has become of their bookings. */
export function seedBookingSteps(world: World): void {
  const host = demoUser(world, 'host');
  // The set keeps a booking object that both lookups return from being told twice. The host's
  // bookings count only where a room exists already, so no new conversation is opened with other
  // guests.
  const bookings = new Set([
    ...bookingsOfGuest(world, demoUser(world, 'guest').id),
    ...bookingsOfHost(world, host.id).filter(({ guestId }) => findRoom(world, guestId, host.id)),
  ]);
  for (const booking of bookings) {
    for (const step of stepsOf(world, booking)) {
      const { at } = step;
      const told = describeStep(world, booking, step);
      // Skips rather than stops, since the steps are not sorted by time and a later entry may
      // still lie in the past.
      if (at > world.createdAt) continue;
      addMessage(world, { ...told, readAt: at });
      // The note of a change request follows as an ordinary message, between the same two people
      // and at the same time as the step.
      const note = step.kind === 'BookingEditRequestCreated' && booking.change?.note;
      const { senderId, receiverId, bookingId } = told;
      if (note) addMessage(world, { senderId, receiverId, bookingId, text: note, at, readAt: at });
    }
  }
}
