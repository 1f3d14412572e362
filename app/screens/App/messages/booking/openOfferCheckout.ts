import { CommonActions } from '@react-navigation/native';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type { SpecialOfferFragment } from '@/core/graphql/generated';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { showError } from '@/core/toast/showError';
import type { Offered } from '@/domain/reservations/specialOffer';
import { type InquiredBooking, specialOfferToCheckout } from './chatHeaders';

/** Where a guest takes a special offer. The checkout itself begins the booking anew. */
export const openOfferCheckout = (
  offer: SpecialOfferFragment,
  booking: Pick<InquiredBooking, 'poolPrivate'>,
  messageId?: string | number,
) =>
  RootNavigation.dispatch(
    CommonActions.navigate('BookingDetailsScreen', {
      ...specialOfferToCheckout(offer, booking),
      listingId: booking.poolPrivate.id,
      messageSentId: Number(messageId) || 0,
      customOnBack: RootNavigation.goBack,
    }),
  );

export const OFFER_IS_OVER = 'Special offer is no longer available';

/** Where an offer that somebody has seen leads by now: it may have been taken or have ended since. */
export function openSeenOffer(
  booking: Pick<InquiredBooking, 'id' | 'poolPrivate'> & Offered<SpecialOfferFragment>,
  messageId?: string | number,
  isHost = false,
) {
  const offer = booking.booking_special_offer;
  if (offer?.status === BookingSpecialOfferStatus.Pending) {
    return openOfferCheckout(offer, booking, messageId);
  }
  if (offer?.status !== BookingSpecialOfferStatus.Accepted) return showError(OFFER_IS_OVER);
  RootNavigation.navigate('ReservationDetails', { bookingId: Number(booking.id), isHost });
}
