import { readIso } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { getInstantOfHour } from '@/components/utils/time/zones';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { OwnCheckout } from '@/domain/bookings/checkoutStore';
import { isOffered } from '@/domain/bookings/chosenAmenities';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { type HeaderBooking, specialOfferToCheckout } from '@/screens/App/messages/booking/chatHeaders';
import type { OfferParams } from './OfferRoutes';

/** What the offer began with, under the names that analytics has for it. */
export type OfferStart = ReturnType<typeof describeStart>;

const describeStart = ({ selectedDate, startTime, endTime, ...party }: BookingConfig) => ({
  dateTime: { orginalDate: selectedDate, originalStartTime: startTime, originalEndTime: endTime },
  guests: {
    originalAdultGuest: party.adults,
    originalChildrenGuest: party.children,
    originalInfantGuest: party.infants,
    originalPetGuest: party.pets,
  },
});

/** The one that the guest can still take. */
export const openOfferOf = ({ specialOffer: offer }: Pick<OfferParams, 'specialOffer'>) =>
  offer?.status === BookingSpecialOfferStatus.Pending && readIso(offer.expiration_datetime_utc) > Date.now()
    ? offer
    : undefined;

const readBooking = ({ date, start, end, guests }: HeaderBooking, zone: string) => ({
  // Empty for an inquiry without a day. Others name no hours.
  selectedDate: toDayInZone(date?.getTime(), zone),
  startTime: end ? start : undefined,
  // Past midnight the hours go on counting.
  endTime: !end || end > start ? end || undefined : end + 24,
  ...guests,
});

/**
 * The inquiry with which the calendar is asked, since its guest needs no notice. Once the asked-for time is over, the
 * marketplace names no other day for it. An inquiry without hours tells only when that time begins.
 */
export function findOpenInquiry({ bookingId, booking, isInquiry, listing }: OfferParams, now: number) {
  if (!isInquiry || !booking.date) return undefined;
  const { selectedDate, endTime } = readBooking(booking, listing.time_zone);
  const until = endTime ? getInstantOfHour(selectedDate, endTime, listing.time_zone) : booking.date.getTime();
  return now < until ? String(bookingId) : undefined;
}

/** Puts into the store what an offer begins with: the open one's terms, or else what the guest has asked for. */
export function startOffer(
  checkout: OwnCheckout,
  { booking, listing, isInquiry, specialOffer }: OfferParams,
): OfferStart {
  const offer = openOfferOf({ specialOffer });
  const terms = offer && specialOfferToCheckout(offer, { poolPrivate: listing });
  const today = toDayInZone(Date.now(), listing.time_zone);
  const { selectedDate, startTime, endTime, ...party } = terms ?? readBooking(booking, listing.time_zone);

  const keepsTimes = (!!offer || isInquiry) && selectedDate >= today;
  const bookingConfig = {
    ...(keepsTimes ? { selectedDate, startTime, endTime } : { selectedDate: today }),
    ...partyOf(party),
  };
  const offeredIds = terms?.premiumAmenities.map(({ id }) => id);
  const amenities = listing.enabled_premium_amenities.filter(isOffered).map((amenity) => ({
    ...amenity,
    active: offeredIds ? offeredIds.includes(amenity.id) : !amenity.price_amount,
  }));

  const { initializeStore, setCustomPrice } = checkout.getState();
  initializeStore({ bookingConfig, amenities, listingId: String(listing.id) });
  const price = terms?.customPrice ?? booking.hostPayout;
  if (price) setCustomPrice(price);
  return describeStart(bookingConfig);
}
