import { colors, shadows, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { Localization } from '@/core/localization/Localization';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { PassCheckoutListing } from '@/screens/App/passes/pass-checkout/PassCheckoutListing';
import { PendingBooking } from './PendingBooking';

export type SavingsProps = {
  listing: Pick<PassCheckoutListing, 'country_code' | 'images' | 'title'>;
  /** What a pass takes off the booking under way, in currency units. */
  potentialSavings?: number;
};

/** Heads a list of passes with the booking under way, and with its price if one of them is bought. */
export function ReservationHeader({ listing, potentialSavings = 0 }: SavingsProps) {
  const guestTotal = useCheckoutStore((state) => state.pricing?.guestTotal);
  const { formatCurrency } = Localization(listing.country_code);

  return (
    <PendingBooking listing={listing} titleWeight="bold" style={styles.card}>
      {guestTotal !== undefined &&
        potentialSavings > 0 &&
        (potentialSavings >= guestTotal ? (
          <Text preset="caption" weight="bold">
            FREE with a pass
          </Text>
        ) : (
          <>
            <Text preset="caption">
              <Text weight="bold">{formatCurrency(guestTotal - potentialSavings)}</Text> with a pass
            </Text>
            <Text preset="caption" color="tertiary" style={styles.struck}>
              {formatCurrency(guestTotal)}
            </Text>
          </>
        ))}
    </PendingBooking>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, boxShadow: shadows.card },
  struck: { textDecorationLine: 'line-through' },
});
