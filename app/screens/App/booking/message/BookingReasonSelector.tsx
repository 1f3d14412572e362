/*
 * Shows the booking reasons as a group of chips of which one can be chosen. The choices come from
 * the listing detail context, so a provider must be mounted above; the chosen one is kept in the
 * checkout store. Placeholders stand in while the details load, and a listing without choices
 * shows nothing.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, SkeletonLoader } from '@/components';
import type { BookingReason } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';

/**
 * Each width also serves as the React key of its placeholder, so no two may be equal.
 */
const WAITING_WIDTHS = [156, 148, 188, 76, 116, 108];

/** The reasons for which this kind of space is booked. The guest may choose one. */
export function BookingReasonSelector() {
  const { additionalDetails, loading } = ListingDetailContext.useListingDetailContext();
  const selectedReason = useCheckoutStore((state) => state.reasonForBooking);
  const setReason = useCheckoutStore((state) => state.setReasonForBooking);

  // Has to come before the check for choices. While the details load there are none yet, and the
  // group would stay blank instead of showing placeholders.
  if (loading) {
    return (
      <View style={styles.chips}>
        {WAITING_WIDTHS.map((width) => (
          <SkeletonLoader key={width} width={width} height={MIN_TARGET} style={styles.waiting} />
        ))}
      </View>
    );
  }
  // Details that failed to load, a missing listing type and missing choices all end up as an empty
  // list.
  const choices = additionalDetails?.listingType?.bookingReasonChoices ?? [];
  if (choices.length === 0) return null;
  return (
    <View role="radiogroup" aria-label="Reason for booking" style={styles.chips}>
      {choices.map((reason) => (
        <Reason key={reason.id} reason={reason} selectedReason={selectedReason} onPress={setReason} />
      ))}
    </View>
  );
}

/** The reason "Date" has no icon. */
const WITHOUT_ICON = 'date_booking_reason';

type ReasonProps = {
  reason: BookingReason;
  selectedReason?: BookingReason;
  onPress(reason: BookingReason): void;
};

/**
 * A press hands over the reason even when it is already chosen; nothing here takes a choice back.
 */
function Reason({ reason, selectedReason, onPress }: ReasonProps) {
  // Compared by id, because the stored reason may be another object than the one just loaded. With
  // nothing stored, no chip is marked.
  const isSelected = reason.id === selectedReason?.id;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={reason.label}
      onPress={() => onPress(reason)}
      style={[styles.chip, isSelected && styles.selected]}
    >
      {reason.icon !== WITHOUT_ICON && (
        <LagunexSvg
          icon={reason.icon}
          width={24}
          height={24}
          color={isSelected ? colors.white : colors['blackAlpha-full']}
        />
      )}
      <Text
        preset="subheadline"
        weight="semibold"
        color={isSelected ? 'white' : 'primary'}
        style={styles.label}
      >
        {reason.label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  waiting: { borderRadius: radius.full },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: MIN_TARGET,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.full,
    backgroundColor: colors['background-secondary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['background-accent'] },
  label: { flexShrink: 1 },
});
