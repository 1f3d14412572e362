/*
 * Turns booking and listing records into the small shapes that a listing header draws. A booking
 * goes through `ReservationService` for its date and clock times, and the times then become
 * decimal hours. A listing goes through `readListing`, which both listing helpers share and which
 * fills in what may be absent. Nothing here keeps state. Two tables beside the helpers put a
 * booking status into words, one at length and one in short.
 */
import { findCover } from '@/components/image/findCover';
import { convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';
import type { Zone } from '@/components/utils/time/zones';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { type BookedParty, readParty } from '@/domain/reservations/readParty';

export type BookingInfo = {
  id: number;
  status: number;
  date: Date;
  /** "Jun 5", in the listing's zone. Empty where the booking has no times. */
  dateString: string;
  /** In hours of the listing's day: 13.5 is half past one. */
  start: number;
  end: number;
  guests: ReturnType<typeof readParty>;
  listingTimeZone?: Zone;
  amenitiesCount?: number;
};

export type ListingInfo = {
  id: number;
  title: string;
  thumbnail?: string;
  hostFirstName?: string | null;
  countryCode?: string | null;
  rating?: number | null;
  reviewsCount?: number | null;
};

type ListingRecord = {
  id?: string | number | null;
  title?: string | null;
  images?: readonly { url?: string | null; cover?: boolean | number | null }[] | null;
  rating?: number | null;
};

/**
 * The country stands on the listing itself here, but on its user in `PrivateListing`, which is why
 * each has a helper of its own.
 */
type PublicListing = ListingRecord & {
  reviewsCount?: number | null;
  country_code?: string | null;
  user?: { firstname?: string | null } | null;
};

type PrivateListing = ListingRecord & {
  user?: { firstname?: string | null; country_code?: string | null } | null;
};

type BookingRecord = BookedParty & {
  id: string | number;
  status: number;
  start_datetime_utc?: string | null;
  end_datetime_utc?: string | null;
  poolPrivate?: { time_zone?: Zone } | null;
};

const CANCELLED = 'Cancelled reservation';

/**
 * Partial, so looking up a status without an entry gives `undefined`, and whoever reads the table
 * needs an answer for that.
 */
const bookingStatusDescriptors: Partial<Record<number, string>> = {
  [BookingStatuses.Pending]: 'New request',
  [BookingStatuses.Approved]: 'Approved request',
  [BookingStatuses.Declined]: 'Declined request',
  [BookingStatuses.Confirmed]: 'Confirmed reservation',
  [BookingStatuses.PaymentFailed]: 'Payment failed',
  [BookingStatuses.Cancelled]: CANCELLED,
  [BookingStatuses.Completed]: 'Completed booking!',
  [BookingStatuses.Empty]: 'Inquiry',
  [BookingStatuses.PreApproved]: 'Pre-approved inquiry',
  [BookingStatuses.CancelledAdmin]: CANCELLED,
  [BookingStatuses.Expired]: 'Expired request',
  [BookingStatuses.CancelledAdminHost]: CANCELLED,
  [BookingStatuses.CancelledAdminGuest]: CANCELLED,
};

/**
 * Covers the same statuses as the long table; one that is added there has to be added here too.
 */
const bookingStatusShortDescriptors: Partial<Record<number, string>> = {
  [BookingStatuses.Pending]: 'New request',
  [BookingStatuses.Approved]: 'Approved',
  [BookingStatuses.Declined]: 'Declined',
  [BookingStatuses.Confirmed]: 'Confirmed',
  [BookingStatuses.PaymentFailed]: 'Failed',
  [BookingStatuses.Cancelled]: 'Cancelled',
  [BookingStatuses.Completed]: 'Completed',
  [BookingStatuses.Empty]: 'Inquiry',
  [BookingStatuses.PreApproved]: 'Pre-approved',
  [BookingStatuses.CancelledAdmin]: 'Cancelled',
  [BookingStatuses.Expired]: 'Expired',
  [BookingStatuses.CancelledAdminHost]: 'Cancelled',
  [BookingStatuses.CancelledAdminGuest]: 'Cancelled',
};

/**
 * An absent id becomes 0 and a string such as '42' becomes 42, while a string that is no number
 * would come out as NaN. A cover whose url is null ends as `undefined`, since `thumbnail` doesn't
 * admit null.
 */
const readListing = ({ id, title, images, rating }: ListingRecord) => ({
  id: Number(id ?? 0),
  title: title ?? '',
  thumbnail: findCover(images)?.url ?? undefined,
  rating,
});

export const bookingCardHelpers = {
  bookingStatusDescriptors,
  bookingStatusShortDescriptors,

  getBookingInfoFromReservation(reservation: BookingRecord): BookingInfo {
    // Mind the names: `date` is the written date here and `dateObject` the real one, so they go
    // into `dateString` and `date` of the result.
    const { date, dateObject, startTime, endTime } =
      ReservationService.getReservationDateAndTime(reservation);
    // An empty time isn't handed to the converter but counts as 0, so a booking without times has
    // 0 for both `start` and `end`.
    const hoursOf = (time: string) => (time ? convertTimeToDecimal(time, DateTimeFormats.TIME) : 0);
    return {
      id: Number(reservation.id),
      status: reservation.status,
      date: dateObject,
      dateString: date,
      start: hoursOf(startTime),
      end: hoursOf(endTime),
      guests: readParty(reservation),
      listingTimeZone: reservation.poolPrivate?.time_zone,
    };
  },

  getListingInfoFromListing: (listing: PublicListing): ListingInfo => ({
    ...readListing(listing),
    hostFirstName: listing.user?.firstname,
    countryCode: listing.country_code,
    reviewsCount: listing.reviewsCount,
  }),

  // `reviewsCount` stays out of the result, as a `PrivateListing` doesn't carry one.
  getListingInfoFromPrivateListing: (listing: PrivateListing): ListingInfo => ({
    ...readListing(listing),
    hostFirstName: listing.user?.firstname,
    countryCode: listing.user?.country_code,
  }),
};
