import type { HostPressedSendSpecialOfferFromMessagesEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { bookingToHeader, type InquiredBooking } from '@/screens/App/messages/booking/chatHeaders';
import type { OfferParams } from './OfferRoutes';

type Opening = Pick<OfferParams, 'otherParticipant' | 'roomId' | 'messageId'> & {
  /** A reservation or the conversation's booking. */
  booking?: (InquiredBooking & { booking_special_offer?: OfferParams['specialOffer'] }) | null;
  /** `ViewInquiry` is the sheet of an inquiry. */
  enteredFrom: HostPressedSendSpecialOfferFromMessagesEnteredFrom;
};

/** Bookings that an offer answers. Beside an offer of its own, such a booking would stay open. */
const INQUIRIES: number[] = [BookingStatuses.Empty, BookingStatuses.PreApproved];

/** A host makes an offer to the guest of a booking, or looks at the one that is open. */
export function openSpecialOffer({ booking, otherParticipant, roomId, messageId, enteredFrom }: Opening) {
  if (!booking) return;
  const { id, poolPrivate: listing } = booking;
  SegmentService.client?.hostPressedSendSpecialOfferFromMessages({
    guestId: Number(otherParticipant?.id),
    hostId: Number(userStore.getState().user?.id),
    listingId: Number(listing.id),
    globalListingType: mapListingTypeToTrackingProperty(listing.listingType.name),
    roomId: Number(roomId ?? 0),
    bookingId: Number(id),
    enteredFrom,
  });
  RootNavigation.navigate('SpecialOffers', {
    screen: 'SpecialOffer',
    params: {
      otherParticipant,
      listing: {
        ...listing,
        is_quality: false,
        isInstantBook: listing.default_instant_booking,
        should_show_guest_banner: false,
        space_types: [],
      },
      bookingId: id,
      booking: bookingToHeader(booking),
      isInquiry: enteredFrom === 'ViewInquiry' || INQUIRIES.includes(booking.status),
      roomId,
      messageId,
      specialOffer: booking.booking_special_offer,
    },
  });
}
