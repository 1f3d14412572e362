import { millisecondsInDay, millisecondsInHour } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import { getZoneOffset } from '@/components/utils/time/zones';
import { Localization } from '@/core/localization/Localization';
import type { GuestEdits } from '@/domain/booking-changes/EditBookingValue';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import type { ChangedReservation } from './ChangedReservation';

type Times = { start: number; end: number; zone: string };

/**
 * A stay in hours of the day on which it starts, to the minute; after midnight they go on counting. The hour 0
 * would stand for no time, so a stay from midnight begins at 24 of the day before.
 */
export function getVisitHours({ start, end, zone }: Times) {
  const read = (instant: number) => instant + getZoneOffset(instant, zone);
  const midnight = Math.ceil(read(start) / millisecondsInDay - 1) * millisecondsInDay;
  return {
    selectedDate: new Date(midnight).toISOString().slice(0, 10),
    startTime: (read(start) - midnight) / millisecondsInHour,
    endTime: (read(end) - midnight) / millisecondsInHour,
  };
}

type Change = { end?: number; guests?: GuestEdits };

/** What a change adds to the price of a booking, by the server's two totals. Without a change, that is 0. */
export function useChangePrice(booking: ChangedReservation, change: Change | undefined) {
  const { id, poolPrivate: listing, current_premium_amenities: amenities } = booking;
  const common = {
    bookingId: id,
    includeDisplaySections: false,
    listingTimezone: listing.time_zone,
    isEdit: true,
  };
  const before = usePricingSummary({ ...common, forDisplayOnly: true });
  const after = usePricingSummary({
    ...common,
    skip: !change,
    listingId: listing.id,
    // Those that the booking has would otherwise be taken off its price.
    amenityIds: amenities.map((amenity) => amenity.id),
    bookingConfig: {
      ...getVisitHours({
        start: readSql(booking.start_datetime_utc),
        end: change?.end ?? readSql(booking.end_datetime_utc),
        zone: listing.time_zone,
      }),
      adults: booking.adult_guests,
      children: booking.children_guests,
      infants: booking.infant_guests,
      pets: booking.pet_guests,
      ...change?.guests,
    },
  });

  const isPriced = before.isPriced && (!change || after.isPriced);
  const difference = isPriced && change ? toCents(after.guestTotal - before.guestTotal) : 0;
  return {
    difference,
    /** Both totals are known, and for this very change. */
    isPriced,
    hasFailed: before.hasFailed || after.hasFailed,
    text: Localization(listing.country_code).formatCurrency(difference, { showZeroCents: true }),
    retry() {
      if (before.hasFailed) before.retry();
      if (after.hasFailed) after.retry();
    },
  };
}

/** 34.1 less 12.3 is 21.8, and not 21.799999999999997. */
const toCents = (amount: number) => Math.round(amount * 100) / 100;

export type ChangePrice = ReturnType<typeof useChangePrice>;
