/*
 * Shows the extras of a reservation with their prices and pass pills, and folds a long list.
 * Booked extras come from the reservation itself, while a query for the listing's current
 * amenities narrows down what a guest could still add; listAmenities merges the two. Pass coverage
 * is worked out from the booked configuration and reaches each row through getPassPillText. The
 * query is skipped unless the viewer is a guest who can still add something, and is repeated on
 * return to the screen unless isPaying() holds.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useQuery } from '@/core/graphql/hooks';
import { Localization } from '@/core/localization/Localization';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { readBookedConfig, readStartTime } from '@/domain/booking-changes/readConfigs';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { getPriceTypeLabel } from '@/domain/listings/amenities/getPriceTypeLabel';
import { useGuestPassPricing } from '@/domain/passes/booking/useGuestPassPricing';
import { isPaying } from '@/domain/payments/paymentLock';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { Section } from '@/screens/App/reservations/reservation-details/sections/Section';
import { Amenity } from './Amenity';
import { getPassPillText } from './getPassPillText';
import { type ListedAmenity, listAmenities } from './listAmenities';

type Props = Pick<
  Reservation,
  | 'id'
  | 'status'
  | 'current_premium_amenities'
  | 'poolPrivate'
  | 'guest_pass_id'
  | 'pass_hours_used'
  | 'adult_guests'
  | 'children_guests'
  | 'infant_guests'
  | 'pet_guests'
  | 'start_datetime_utc'
  | 'end_datetime_utc'
> & {
  /** Whether its guest could still add some. */
  offersMore: boolean;
  /** They were invited: what was booked and paid is not theirs. */
  isAttendee: boolean;
};

/**
 * A list of exactly three shows no button; a fourth extra folds it to three rows.
 */
const FOLDED_COUNT = 3;

/** Asked about, or asked for. */
const NOT_YET_BOOKED: readonly number[] = [
  BookingStatuses.Empty,
  BookingStatuses.PreApproved,
  BookingStatuses.Pending,
];

/**
 * Gives undefined for a price type without a label, so that no amount is shown without its unit. A
 * price of 15 becomes the formatted currency amount with the label joined on directly.
 */
function writePrice({ price_amount, price_type }: ListedAmenity, countryCode: string) {
  // Zero is settled before the label is looked up, so a free extra reads "Free" whatever its price
  // type.
  if (price_amount === 0) return 'Free';
  const suffix = getPriceTypeLabel(price_type);
  return suffix === undefined
    ? undefined
    : `${Localization(countryCode).formatCurrency(price_amount)}${suffix}`;
}

/** The extras of a booking, and for its guest those that can still be had. */
export function ReservationDetailsAmenities({ offersMore, isAttendee, ...booking }: Props) {
  const { id, status, current_premium_amenities, poolPrivate } = booking;
  const { isHost } = useReservationContext();
  const [isFolded, setIsFolded] = useState(true);

  const zone = poolPrivate.time_zone;
  // The config readers take the listing under the name pool, while the reservation calls it
  // poolPrivate.
  const booked = { ...booking, pool: poolPrivate };
  const bookingConfig = readBookedConfig(booked);
  const bookingStartTime = readStartTime(booked, bookingConfig);
  // Coverage is asked for the booked extras only. The guest pass id counts only if the booking was
  // made with a pass; false, null and an empty id all become undefined.
  const { coverage } = useGuestPassPricing({
    bookingConfig,
    guestPassId: (ReservationService.isBookedWithPass(booking) && booking.guest_pass_id) || undefined,
    amenities: current_premium_amenities ?? [],
    bookingId: id,
    fetchPolicy: 'cache-and-network',
    listingTimezone: zone,
  });
  // Needs a start time as well, because the query below sends it as a variable.
  const canAdd = !isHost && offersMore && !!bookingStartTime;
  const { data, reload } = useQuery(getListingAmenitiesDetails, {
    variables: { id: Number(poolPrivate.id), bookingStartTime },
    skip: !canAdd,
    fetchPolicy: 'cache-and-network',
    context: { skipGenericErrorHandler: true },
  });
  // Returning reloads only where the query was allowed to run at all: without canAdd, a reload
  // would ask for a list that this viewer has no use for.
  useOnReturn(() => canAdd && !isPaying() && reload());

  const bookable = data?.poolPublic?.enabled_premium_amenities;
  // The last argument has three meanings. An empty array, when nothing more is offered, leaves
  // just the booked extras; undefined, while the query has no data, lets through all that the
  // listing offers; a list of ids keeps only the offered extras that it names. For a host it is
  // ignored.
  const amenities = listAmenities(booking, isHost, offersMore ? bookable?.map((each) => each.id) : []);
  const bookedCount = amenities.filter(({ selected }) => selected).length;
  const isLong = amenities.length > FOLDED_COUNT;
  // This early return has to stay below the hooks, since React needs the same hooks to run in the
  // same order on each render.
  if (amenities.length === 0) return null;

  return (
    <Section title="Amenities">
      <View style={styles.list}>
        {!isHost && !isAttendee && bookedCount > 0 && !NOT_YET_BOOKED.includes(status) && (
          <Text color="secondary">You booked {pluralize('amenity', bookedCount, true)}</Text>
        )}
        {amenities.slice(0, isFolded ? FOLDED_COUNT : undefined).map((amenity) => (
          <Amenity
            key={amenity.id}
            item={amenity}
            selected={amenity.selected}
            passPillText={getPassPillText(amenity, coverage)}
            priceString={isAttendee ? undefined : writePrice(amenity, poolPrivate.country_code)}
          />
        ))}
        {isLong && (
          <Touchable aria-expanded={!isFolded} onPress={() => setIsFolded(!isFolded)} style={styles.fold}>
            <Text preset="subheadline" weight="semibold" color="text-accent" style={styles.foldWords}>
              Show {isFolded ? 'all' : 'fewer'} available amenities
            </Text>
          </Touchable>
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  list: { gap: presets[2] },
  fold: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
  },
  foldWords: { textAlign: 'center' },
});
