/*
 * Tells in a pill that a booking was made with a pass, and what membership saved on it. The
 * savings are summed from the booking's discounts and left out when they come to nothing.
 */
import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { DiscountType } from '@/core/enums/booking';
import { Localization } from '@/core/localization/Localization';
import { PassPill } from '@/domain/passes/PassPill';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

type Props = {
  hoursLeft: number;
  passName?: string | null;
  /** Those for members are told of. */
  discounts: PricingSummaryResult['reservationDiscounts'];
  countryCode: string;
};

/**
 * Marks a pass without a limit of hours. Only such a pass is called by its name; one with hours to
 * count, or without a name, reads "Pass".
 */
const UNLIMITED = -1;

export function BookedWithPass({ hoursLeft, passName, discounts, countryCode }: Props) {
  // Discounts of other types are not credited to the pass. A missing amount counts as 0, so 500
  // and null add up to 500.
  const savings = discounts
    .filter(({ discount_type }) => discount_type === DiscountType.MEMBERSHIP_UPSELL)
    .reduce((sum, { amount }) => sum + (amount ?? 0), 0);
  return (
    <PassPill>
      <Text preset="caption" weight="semibold" style={styles.words}>
        Booked with {(hoursLeft === UNLIMITED && passName) || 'Pass'}
      </Text>
      {savings > 0 && (
        <Text preset="caption" color="text-accent" style={styles.savings}>
          You saved {Localization(countryCode).formatCurrency(savings, { showZeroCents: true })}!
        </Text>
      )}
    </PassPill>
  );
}

const styles = StyleSheet.create({
  words: { flexShrink: 1 },
  savings: { flex: 1, textAlign: 'right' },
});
