import { readSql } from '@/components/utils/time/readTime';
import { useApolloClient } from '@/core/graphql/hooks';
import { Localization } from '@/core/localization/Localization';
import { findPriceNews } from '@/domain/booking-changes/sending/shownPrice';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { toCents } from '@/domain/pricing/toCents';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { readParty } from '@/domain/reservations/readParty';
import type { ChangedReservation } from './ChangedReservation';

type Change = { end?: number; guests?: GuestCounts };

/** What a change adds to the price of a booking, by the server's two totals. Without a change, that is 0. */
export function useChangePrice(booking: ChangedReservation, change: Change | undefined) {
  const client = useApolloClient();
  const { id, poolPrivate: listing, current_premium_amenities: amenities } = booking;
  const common = {
    bookingId: id,
    includeDisplaySections: false,
    isEdit: true,
  };
  const before = usePricingSummary({ ...common, forDisplayOnly: true });
  const after = usePricingSummary({
    ...common,
    skip: !change,
    listingId: listing.id,
    // Without the booked amenities, the price would leave them out.
    amenityIds: amenities.map((amenity) => amenity.id),
    period: {
      start: readSql(booking.start_datetime_utc),
      end: change?.end ?? readSql(booking.end_datetime_utc),
    },
    bookingConfig: change?.guests ?? readParty(booking),
  });

  const isPriced = before.isPriced && (!change || after.isPriced);
  const difference = isPriced && change ? toCents(after.guestTotal - before.guestTotal) : 0;
  const write = (amount: number) =>
    Localization(listing.country_code).formatCurrency(amount, { showZeroCents: true });
  return {
    difference,
    /** The security deposit that the change adds. */
    newDeposit: isPriced && change ? after.securityDepositAmount - before.securityDepositAmount : 0,
    /** Both totals are known, and for this very change. */
    isPriced,
    hasFailed: before.hasFailed || after.hasFailed,
    findNews: () => findPriceNews(client, after),
    text: write(difference),
    /** What follows on the button's verb. A lifeguard who is sent away can cost more than the change. */
    terms: difference < 0 ? `and get ${write(-difference)} back` : `for ${write(difference)}`,
    retry() {
      if (before.hasFailed) before.retry();
      if (after.hasFailed) after.retry();
    },
  };
}

export type ChangePrice = ReturnType<typeof useChangePrice>;
