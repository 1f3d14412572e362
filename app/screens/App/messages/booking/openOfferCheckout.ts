import type { SpecialOfferFragment } from '@/core/graphql/generated';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { toNextStep } from '@/domain/booking-entry/toNextStep';
import { type InquiredBooking, specialOfferToCheckout } from './chatHeaders';

/** Where a guest takes a special offer. The checkout itself begins the booking anew. */
export const openOfferCheckout = (
  offer: SpecialOfferFragment,
  booking: Pick<InquiredBooking, 'poolPrivate'>,
  messageId?: string | number,
) =>
  RootNavigation.dispatch(
    toNextStep('BookingDetailsScreen', {
      ...specialOfferToCheckout(offer, booking),
      listingId: booking.poolPrivate.id,
      messageSentId: Number(messageId) || 0,
      customOnBack: RootNavigation.goBack,
    }),
  );
