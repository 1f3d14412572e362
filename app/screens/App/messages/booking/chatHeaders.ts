import { findCover } from '@/components/image/findCover';
import { convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeTime } from '@/components/utils/time/writeTime';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type { SpecialOfferFragment } from '@/core/graphql/generated';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { readParty } from '@/domain/reservations/readParty';
import type { ChatBooking } from './getBookingForChat';

/** What a reservation and the booking of a conversation have in common. */
export type InquiredBooking = Pick<
  ChatBooking,
  | 'id'
  | 'status'
  | 'start_datetime_utc'
  | 'end_datetime_utc'
  | 'adult_guests'
  | 'children_guests'
  | 'infant_guests'
  | 'pet_guests'
  | 'poolPrivate'
>;

export type HeaderBooking = {
  id: number;
  status: BookingStatuses;
  /** When it starts. An inquiry needs no day. */
  date?: Date;
  /** "Jun 7", as the listing's calendar has it. Empty for none. */
  dateString: string;
  /** Decimal hours of the listing's day: 24 for the midnight that ends it, 0 for none. */
  start: number;
  end: number;
  guests: { adults: number; children: number; infants: number; pets: number };
  listingTimeZone: string;
  /** Of a special offer only. */
  amenitiesCount?: number;
  hostPayout?: number;
};

const MIDNIGHT = 24;

function readTimes(booking: InquiredBooking) {
  const { dateObject, date, startTime, startNumber, endNumber } =
    ReservationService.getReservationDateAndTime(booking);
  return {
    date: date ? dateObject : undefined,
    dateString: date,
    start: startNumber,
    end: startTime ? endNumber || MIDNIGHT : 0,
  };
}

export const bookingToHeader = (booking: InquiredBooking): HeaderBooking => ({
  ...readTimes(booking),
  guests: readParty(booking),
  id: Number(booking.id),
  listingTimeZone: booking.poolPrivate.time_zone,
  status: booking.status,
});

const specialOfferStatusToBookingStatus: Record<string, BookingStatuses> = {
  [BookingSpecialOfferStatus.Accepted]: BookingStatuses.Approved,
  [BookingSpecialOfferStatus.Canceled]: BookingStatuses.Cancelled,
  [BookingSpecialOfferStatus.Declined]: BookingStatuses.Declined,
  [BookingSpecialOfferStatus.Expired]: BookingStatuses.Expired,
  [BookingSpecialOfferStatus.Pending]: BookingStatuses.Pending,
};

/** The day and the times are the booking's own, the rest is the offer's. */
export const specialOfferToHeader = (
  offer: SpecialOfferFragment,
  booking: InquiredBooking,
): HeaderBooking => ({
  ...readTimes(booking),
  guests: partyOfOffer(offer),
  id: Number(offer.booking_id),
  listingTimeZone: booking.poolPrivate.time_zone,
  status: specialOfferStatusToBookingStatus[offer.status] ?? BookingStatuses.Empty,
  amenitiesCount: offer.premiumAmenities.length,
  hostPayout: offer.special_offer_price,
});

const partyOfOffer = (offer: SpecialOfferFragment) => ({
  adults: offer.adult_guests,
  children: offer.child_guests,
  infants: offer.infant_guests,
  pets: offer.pet_guests,
});

/** With what the checkout opens for a guest who takes the offer. */
export function specialOfferToCheckout(
  offer: SpecialOfferFragment,
  { poolPrivate }: Pick<InquiredBooking, 'poolPrivate'>,
) {
  const zone = poolPrivate.time_zone;
  const toHours = (time: string) => convertTimeStringToNumber(writeTime(time, zone));
  const selectedDate = toDayInZone(offer.start_datetime_utc, zone);
  return {
    ...partyOfOffer(offer),
    bookingId: Number(offer.booking_id),
    selectedDate,
    startTime: toHours(offer.start_datetime_utc),
    endTime: toHours(offer.end_datetime_utc) || MIDNIGHT,
    premiumAmenities: offer.premiumAmenities.map(({ poolPremiumAmenity }) => ({
      ...poolPremiumAmenity,
      __typename: 'PoolPremiumAmenity' as const,
      // What was offered stands, also if the host has taken it off the listing since.
      enable: true,
      is_pending_approval: false,
      active: true,
    })),
    specialOfferId: String(offer.id),
    customPrice: offer.special_offer_price,
    mode: 'special_offer_checkout' as const,
    isReservation: true,
    instantOverride: selectedDate,
    fromScreen: 'ConversationScreen',
  };
}

export const listingToHeader = (listing: ChatBooking['poolPrivate']) => ({
  countryCode: listing.country_code,
  hostFirstName: listing.user.firstname,
  id: Number(listing.id),
  rating: listing.rating,
  reviewsCount: listing.reviewsCount,
  thumbnail: findCover(listing.images)?.url ?? '',
  title: listing.title,
});
