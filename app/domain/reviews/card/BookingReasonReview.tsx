/*
 * Shows the reason for a booking as an icon with its label.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = { reason: { icon?: string | null; label?: string | null } };

/** Why the guest had booked. "Other" says nothing, and is left out. */
export function BookingReasonReview({ reason: { icon, label } }: Props) {
  // The test is on the icon, not the label, so wording does not matter; a reason without an icon
  // passes and still shows its label.
  if (icon === 'other_booking_reason') return null;
  return (
    <View style={styles.reason}>
      <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
      <Text preset="subheadline" style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

/**
 * Both the row and the label may shrink, so a long label wraps instead of overflowing.
 */
const styles = StyleSheet.create({
  reason: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    marginLeft: presets[3],
  },
  label: { flexShrink: 1 },
});
