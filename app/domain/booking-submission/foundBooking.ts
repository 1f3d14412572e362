import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { buildBookPoolInput } from './buildBookPoolInput';
import type { FoundBooking } from './lostAnswer';
import type { Submission } from './Submission';

/** A found booking in the form of the answer that got lost. The host may have accepted it meanwhile. */
export const asAnswered = (booking: FoundBooking) => ({
  ...booking,
  is_instant_book: booking.status !== BookingStatuses.Pending,
});

export function isForSameGuests({ choices }: Submission, booking: FoundBooking) {
  const party = partyOf(choices.bookingConfig);
  return (
    party.adults === booking.adult_guests &&
    party.children === booking.children_guests &&
    party.infants === booking.infant_guests &&
    party.pets === booking.pet_guests
  );
}

export const isAtShownPrice = ({ choices }: Submission, booking: FoundBooking) =>
  [undefined, booking.reservation_price_total].includes(choices.pricing?.guestTotal);

export const isSameRequest = (one: Submission, other: Submission) =>
  JSON.stringify(buildBookPoolInput(one, '')) === JSON.stringify(buildBookPoolInput(other, ''));

/** What the guest chose before a restart is gone, and the choices on the screen are another booking's. */
export function withTermsOf(booking: FoundBooking, submission: Submission): Submission {
  const { choices } = submission;
  const { bookingConfig, pricing } = choices;
  return {
    ...submission,
    choices: {
      ...choices,
      bookingConfig: {
        ...bookingConfig,
        adults: booking.adult_guests,
        children: booking.children_guests,
        infants: booking.infant_guests,
        pets: booking.pet_guests,
      },
      pricing: pricing && { ...pricing, guestTotal: booking.reservation_price_total },
      selectedPass: undefined,
      promoCode: undefined,
    },
  };
}
