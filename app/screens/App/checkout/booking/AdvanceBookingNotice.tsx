import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { shouldShowAdvanceNoticeWarning } from '@/components/utils/time/shouldShowAdvanceNoticeWarning';
import type { Zone } from '@/components/utils/time/zones';
import { AdvanceNotice } from '@/domain/price-breakdown/AdvanceNotice';

type Props = {
  /** The notice that the host asks for, in hours. Unknown, it warns of nothing. */
  advanceNotice?: number | null;
  /** yyyy-MM-dd */
  date?: string;
  /** Decimal hours. */
  startTime?: number;
  timeZone?: Zone;
  type?: 'bordered' | 'shadow';
};

/** Warns when the booking can soon no longer be made. */
export function AdvanceBookingNotice({ type = 'bordered', ...booking }: Props) {
  if (booking.advanceNotice == null) return null;
  const { shouldShow, warning } = shouldShowAdvanceNoticeWarning(booking);
  if (!shouldShow || !warning) return null;
  return (
    <View style={styles[type]}>
      <AdvanceNotice warning={warning} />
    </View>
  );
}

const styles = StyleSheet.create({
  bordered: {
    marginTop: presets[2],
    paddingVertical: presets[3],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors['border-tertiary'],
  },
  shadow: {
    marginBottom: presets[4],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
});
