/*
 * Draws a single reason as a chip that acts as a radio button. It holds no state: the parent
 * passes the current choice in and learns of a press through onPress.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import type { BookingReason } from '@/domain/bookings/checkoutRecords';

/** A date goes by its word alone. */
const WITHOUT_ICON = 'date_booking_reason';

/**
 * Choice lets a caller with a richer reason type get that same type back in onPress. The selected
 * reason can stay a plain BookingReason, since only its id is looked at.
 */
type Props<Choice extends BookingReason> = {
  reason: Choice;
  selectedReason?: BookingReason;
  onPress(reason: Choice): void;
};

/** One of the reasons for which a guest may come. */
export function Reason<Choice extends BookingReason>({ reason, selectedReason, onPress }: Props<Choice>) {
  // Equal ids are enough, so a choice stored earlier still matches after the reasons are loaded
  // afresh.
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

/**
 * The height is a minimum and the label may shrink, so a long label can wrap and make the chip
 * taller.
 */
const styles = StyleSheet.create({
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
