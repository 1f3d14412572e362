import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { DiscountType } from '@/core/enums/booking';
import { Localization } from '@/core/localization/Localization';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Props = {
  hoursLeft: number;
  passName?: string | null;
  /** Those for members are told of. */
  discounts: PricingSummaryResult['reservationDiscounts'];
  countryCode: string;
};

const UNLIMITED = -1;

export function BookedWithPass({ hoursLeft, passName, discounts, countryCode }: Props) {
  const savings = discounts
    .filter(({ discount_type }) => discount_type === DiscountType.MEMBERSHIP_UPSELL)
    .reduce((sum, { amount }) => sum + (amount ?? 0), 0);
  return (
    <View style={styles.pill}>
      <LagunexSvg icon="PassesColored" width={moderateScale(17)} height={moderateScale(15)} />
      <Text preset="caption" weight="semibold" style={styles.words}>
        Booked with {(hoursLeft === UNLIMITED && passName) || 'Pass'}
      </Text>
      {savings > 0 && (
        <Text preset="caption" color="text-accent" style={styles.savings}>
          You saved {Localization(countryCode).formatCurrency(savings, { showZeroCents: true })}!
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flexShrink: 1 },
  savings: { flex: 1, textAlign: 'right' },
});
