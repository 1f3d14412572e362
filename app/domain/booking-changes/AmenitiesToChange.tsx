import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { AmenitiesSelector, type AmenitiesSelectorProps } from '@/domain/amenities/AmenitiesSelector';
import { sortByPriceType } from '@/domain/amenities/sortByPriceType';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { EditBookingContextValue } from './EditBookingValue';

type Props = Pick<AmenitiesSelectorProps, 'selectedAmenities' | 'disabledIds' | 'guestPass' | 'onChange'> & {
  /** Sheets are drawn at the app's root, which the context of a change does not reach. */
  edit: EditBookingContextValue;
};

/**
 * The extras that a booking can be given or lose, its own first. What costs nothing is there for everybody, and is no
 * choice.
 */
export function AmenitiesToChange({ edit, ...selection }: Props) {
  const { booking, availableAmenities, isFromRefund } = edit;
  const booked = booking?.current_premium_amenities ?? [];
  const isBooked = ({ id }: CheckoutAmenity) => booked.some((each) => each.id === id);
  // A partial refund can only take extras away.
  const others = isFromRefund ? [] : availableAmenities.filter((each) => !isBooked(each));
  const own = isFromRefund ? booked : availableAmenities.filter(isBooked);
  const included = others.filter(({ price_amount }) => !price_amount);

  return (
    <View style={styles.lists}>
      <AmenitiesSelector
        {...selection}
        scrollEnabled={false}
        preserveOrder
        listingAmenities={[...own, ...sortByPriceType(others.filter(({ price_amount }) => price_amount))]}
        bookingConfig={edit.localPendingBookingConfig}
        bookingId={booking?.id}
        listingTimezone={booking?.pool.time_zone}
        listingCountryCode={booking?.pool.country_code}
        currentUserIsHost={edit.currentUserIsHost}
      />
      {included.length > 0 && (
        <>
          <Text role="heading" weight="semibold" color="secondary">
            Always included
          </Text>
          <AmenitiesSelector isReviewOnly scrollEnabled={false} listingAmenities={included} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ lists: { gap: presets[3] } });
