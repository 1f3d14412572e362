/*
 * Shows the total of the booking with its day and time, and puts something else in its place when
 * there is no total to show. The price comes in as a prop, the day and times from the checkout's
 * store. The cases are asked in order: a failed price, then a missing time, then the total, with a
 * skeleton until it is ready.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { CheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';

type Props = { listing: BookedListing; price: CheckoutPrice };

/** What is about to be paid, always in sight above the button that pays. */
export function FooterTotal({ listing, price }: Props) {
  const { summary, isReady } = price;
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const { formatCurrency } = Localization(listing.country_code);
  // Pressing "Try again" starts loading, which ends this case, so the line gives way to the
  // skeleton although the failure may still be noted. The server's own refusal is preferred to the
  // general words.
  if (summary.hasFailed && !summary.loading) {
    return (
      <View role="alert" style={styles.row}>
        <Text preset="subheadline" color="red" style={styles.words}>
          {summary.refusal || "We couldn't load the price."}
        </Text>
        <Touchable onPress={summary.retry} style={styles.retry}>
          <Text preset="subheadline" weight="bold" color="blue">
            Try again
          </Text>
        </Touchable>
      </View>
    );
  }

  const { selectedDate, startTime, endTime } = bookingConfig;
  // One missing value is enough for the hint. The check also assures the types of all three for
  // the lines below.
  const hasTime = selectedDate && startTime && endTime;
  if (!hasTime) {
    return (
      <Text preset="subheadline" color="secondary">
        Go back and choose a day and a time to see the price.
      </Text>
    );
  }
  // Stands apart from the total, with a plus sign, and is left out when it is 0.
  const deposit = summary.securityDepositAmount;
  // The words take up the free width, so the amount or its skeleton stays at the end of the row.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text weight="bold">Total</Text>
        <Text preset="caption" color="secondary">
          {`${writeDay(selectedDate, 'Thu, Jul 4')}, ${writeTimeSpan(startTime, endTime)}`}
        </Text>
        {isReady && deposit > 0 && (
          <Text preset="caption" color="secondary">
            {`+ ${formatCurrency(deposit)} deposit, which you get back`}
          </Text>
        )}
      </View>
      {isReady ? (
        <Text preset="title-3" weight="bold" maxFontSizeMultiplier={1.2}>
          {formatCurrency(summary.guestTotal, { showZeroCents: true })}
        </Text>
      ) : (
        <SkeletonLoader width={88} height={28} style={styles.skeleton} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: 44 },
  words: { flex: 1 },
  retry: { minHeight: 44, justifyContent: 'center' },
  skeleton: { borderRadius: 6, backgroundColor: colors['background-secondary'] },
});
