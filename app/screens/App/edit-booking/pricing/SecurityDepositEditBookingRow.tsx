/*
 * Shows a guest the deposit that a change brings with it, in one of two forms. If the listing's
 * present terms match the held amount, a pressable sentence gives the guest threshold and opens
 * the explanation. Otherwise a plain DepositNote names just the amount, so no threshold is claimed
 * that may not belong to it.
 */
import { presets, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { DepositExplanation } from '@/domain/price-breakdown/deposit/DepositExplanation';
import { DepositNote } from '@/domain/price-breakdown/deposit/DepositNote';

type Props = {
  booking: BookingInfo;
  /** The deposit that will be held. */
  amount: number;
};

/** Tells a guest that a change is the first to ask for a deposit. */
export function SecurityDepositEditBookingRow({ booking, amount: held }: Props) {
  // The listing keeps its deposit in hundredths and the amount held is in whole units: 20000 / 100
  // = 200 matches a held 200. A missing deposit counts as 0, and a missing or zero threshold leads
  // to the plain note as well.
  const { id, country_code, security_deposit_minor, security_deposit_min_guests: threshold } = booking.pool;
  // The listing may ask for another by now than when the change was priced.
  if (!threshold || held !== (security_deposit_minor ?? 0) / 100)
    return <DepositNote amount={held} countryCode={country_code} />;
  // From here on the held amount equals the listing's own, so one formatted string serves both the
  // sentence and the explanation.
  const amount = Localization(country_code).formatCurrency(held);

  // DepositExplanation hands its opener to the child function, so the row decides what is pressed
  // and the wrapper what it opens.
  return (
    <DepositExplanation
      enteredFrom={EnteredFrom.BookingEdit}
      listingId={id}
      amount={amount}
      threshold={threshold}
    >
      {(explain) => (
        <Touchable onPress={explain} style={styles.row}>
          <Text preset="caption" color="secondary" style={styles.words}>
            Bookings over {pluralize('guest', threshold, true)} include a {amount} refundable security deposit
          </Text>
          <LagunexSvg icon="Alert" width={16} height={16} />
        </Touchable>
      )}
    </DepositExplanation>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44, maxWidth: '70%' },
  words: { flexShrink: 1 },
});
