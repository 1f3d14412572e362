/*
 * Marks a booking that a pass has paid for, and draws nothing for others, so a card can include it
 * without asking first.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { ReservationService } from '@/domain/bookings/ReservationService';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';

export function ReservationMembershipBadge({
  reservation,
}: {
  /**
   * Just the two pass fields are asked for, so a caller needs no whole booking.
   */
  reservation: Pick<ReservationForCard, 'guest_pass_id' | 'pass_hours_used'>;
}) {
  if (!ReservationService.isBookedWithPass(reservation)) return null;

  return (
    <View style={styles.badge}>
      <LagunexSvg icon="PassesColored" width={moderateScale(17)} height={moderateScale(15)} />
      <Text preset="caption" weight="semibold">
        Booked with Pass
      </Text>
    </View>
  );
}

/**
 * The `12` appended to the color is its opacity in hex: 18 of 255, about 7%. This holds only for a
 * color written as six hex digits.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: presets[1],
    marginTop: presets[1],
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: 100,
    backgroundColor: `${colors['pass-promotion-ribbon']}12`,
  },
});
