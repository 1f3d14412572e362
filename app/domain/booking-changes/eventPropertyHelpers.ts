/*
 * Builds the event properties for a booking change out of the booking as it stands, its open
 * change and the values the caller proposes. The date, time and guest flags can be raised by the
 * proposed values or by `edited_fields`, so a flag may be true while the matching new value is
 * empty. The amenities flag looks at the given ids alone. Those ids are looked up among the booked
 * and the enabled amenities, then described by `convertAmenities`.
 */
import { convertNumberToTimeString } from '@/components/utils/time/clockTimes';
import { PriceTypeEnum } from '@/core/enums/listing';
import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';
import { isCustomAmenity } from '@/domain/amenities/describeAmenityForTrack';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { HelperService } from '@/domain/bookings/HelperService';
import { ReservationService } from '@/domain/bookings/ReservationService';
import type { BookingInfo } from './editBookingDocuments';

/**
 * A price above 0 makes a fee, and what is free counts as preselected, so the two flags are
 * opposites. A `PerGuest` price of 0 is no fee.
 */
const describeAmenity = ({
  title,
  description,
  price_type,
  price_amount,
  amenity,
}: PremiumAmenitiesFragment) => ({
  amenityDescription: description,
  amenityFeeDetails: { feeAmount: price_amount, isFlatFee: price_type === PriceTypeEnum.Flat },
  amenityName: title ?? '',
  isFee: price_amount > 0,
  isPreSelected: !(price_amount > 0),
  isCustomAmenity: isCustomAmenity({ amenity }),
});

/** Amenities as the events of a change describe them. */
export const convertAmenities = (amenities: readonly PremiumAmenitiesFragment[] = []) =>
  amenities.map(describeAmenity);

/** What every event of a change tells: the booking as it is, and what the given values would make of it. */
export function getEditBookingEventProperties(
  booking?: BookingInfo,
  config?: Partial<BookingConfig>,
  pendingAmenities: readonly string[] = [],
) {
  // Without a booking there are no properties at all, so callers must cope with undefined.
  if (!booking) return undefined;
  const { adult_guests, children_guests, infant_guests, pet_guests, pool, edited_fields: edited } = booking;
  // A partial config will do: a missing date is reported as an empty string, a missing count as
  // undefined.
  const { selectedDate = '', startTime, endTime, adults, children, infants, pets } = config ?? {};
  // A booked one may not be on sale any more.
  const amenities = [...booking.current_premium_amenities, ...pool.enabled_premium_amenities];
  // `originalDate` is formatted, such as "Jul 4", but the original times go out as the stored UTC
  // strings. An amenity id found in neither list is dropped from `newAmenities` yet still counted
  // in `newNumberAmenities`. One found in both takes the booked record, because that list comes
  // first.
  return {
    bookingEditHistoryId: '',
    bookingId: booking.id,
    paidPrice: booking.reservation_price_total,
    originalAdultGuests: adult_guests,
    originalChildrenGuests: children_guests,
    originalDate: ReservationService.getReservationDateAndTime({ ...booking, poolPrivate: pool }).date,
    originalStartTime: booking.start_datetime_utc,
    originalEndTime: booking.end_datetime_utc,
    originalInfantGuests: infant_guests,
    originalPetGuests: pet_guests,
    originalGuestsFullList: HelperService.getGuestsText(
      adult_guests,
      children_guests,
      infant_guests,
      pet_guests,
    ).toLowerCase(),
    originalNumberAmenities: booking.current_premium_amenities.length,
    hasAmenitiesEdit: pendingAmenities.length > 0,
    hasBookingDateEdit: !!(selectedDate || edited?.start_datetime),
    hasBookingTimeEdit: !!(startTime || endTime || edited?.start_datetime || edited?.end_datetime),
    hasGuestCountEdit: !!(
      adults ||
      children ||
      infants ||
      pets ||
      edited?.adult_guests ||
      edited?.children_guests ||
      edited?.infant_guests ||
      edited?.pet_guests
    ),
    newDate: selectedDate,
    newStartTime: convertNumberToTimeString(startTime) ?? '',
    newEndTime: convertNumberToTimeString(endTime) ?? '',
    newAdultGuests: adults,
    newInfantGuests: infants,
    newChildrenGuests: children,
    newPetGuests: pets,
    newNumberAmenities: pendingAmenities.length,
    newAmenities: convertAmenities(
      pendingAmenities.flatMap((id) => amenities.find((each) => each.id === id) ?? []),
    ),
  };
}
