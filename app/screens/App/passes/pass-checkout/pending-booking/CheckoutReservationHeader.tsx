/*
 * Shows the pending booking on a tinted card, under a heading that says what the pass saves on it.
 * The savings come from the caller and the booking's total from the checkout store; comparing them
 * picks between "free" and an amount. Without savings the heading goes, but the card stays.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { PendingBooking } from './PendingBooking';
import type { SavingsProps } from './ReservationHeader';

/** Tells a guest in the middle of a booking what the pass takes off it. */
export function CheckoutReservationHeader({ listing, potentialSavings = 0 }: SavingsProps) {
  const guestTotal = useCheckoutStore((state) => state.pricing?.guestTotal);
  // Savings of 50 on a total of 40 make the booking free, while 30 on 40 reads as "Save 30". As
  // long as the store has no pricing, the total is undefined and the amount is shown, so nothing
  // is called free before its price is known.
  const isFree = guestTotal !== undefined && potentialSavings >= guestTotal;

  return (
    <View style={styles.block}>
      {potentialSavings > 0 && (
        <View>
          <Text role="heading" preset="title-4" weight="bold">
            You’ll save on a pending booking
          </Text>
          {isFree ? (
            <Text>
              Get this booking for <Text color="blue">FREE!</Text>
            </Text>
          ) : (
            <Text>
              Save{' '}
              <Text color="blue">{Localization(listing.country_code).formatCurrency(potentialSavings)}</Text>{' '}
              once you complete this purchase.
            </Text>
          )}
        </View>
      )}
      <PendingBooking listing={listing} titleWeight="semibold" style={styles.card} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: presets[3], marginTop: presets[4] },
  card: { backgroundColor: colors['blue-50'] },
});
