import { MIN_TARGET, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { Reason } from './Reason';

const WAITING_WIDTHS = [156, 148, 188, 76, 116, 108];

/** Why the guest is coming, of what this kind of space is booked for. */
export function BookingReasonSelector() {
  const { additionalDetails, loading } = ListingDetailContext.useListingDetailContext();
  const selectedReason = useCheckoutStore((state) => state.reasonForBooking);
  const setReason = useCheckoutStore((state) => state.setReasonForBooking);

  if (loading) {
    return (
      <View style={styles.chips}>
        {WAITING_WIDTHS.map((width) => (
          <SkeletonLoader key={width} width={width} height={MIN_TARGET} style={styles.waiting} />
        ))}
      </View>
    );
  }
  const choices = additionalDetails?.listingType.bookingReasonChoices ?? [];
  if (choices.length === 0) return null;
  return (
    <View role="radiogroup" aria-label="Reason for booking" style={styles.chips}>
      {choices.map((reason) => (
        <Reason key={reason.id} reason={reason} selectedReason={selectedReason} onPress={setReason} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  waiting: { borderRadius: radius.full },
});
