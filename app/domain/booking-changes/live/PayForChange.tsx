/*
 * Closes a change sheet with the payment method, the deposit and the one button that sends the
 * change. The sheet supplies the price and the wished change. A payer is chosen from the price,
 * and both go to usePaidChange, which gives back the submit function and the state of the sending.
 * When the change has gone through, a toast appears and the sheet's onFinished runs.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useChangePayer } from '@/domain/booking-changes/sending/useChangePayer';
import { usePaidChange, type Wish } from '@/domain/booking-changes/sending/usePaidChange';
import { PaymentMethodSelector } from '@/domain/payments/cards/PaymentMethodSelector';
import { DepositNote } from '@/domain/price-breakdown/deposit/DepositNote';
import type { ChangedReservation } from './ChangedReservation';
import type { ChangePrice } from './useChangePrice';

/**
 * The price and the input must describe the same change, as the button shows the one and sends the
 * other.
 */
type Props = {
  reservation: ChangedReservation;
  input: Wish;
  price: ChangePrice;
  /** What the button does, before the price: "Extend". */
  verb: string;
  /** There is no change to send, or the chosen one is not possible. */
  disabled: boolean;
  onFinished(): void;
};

/** The end of a sheet whose change is paid at once. */
export function PayForChange({ reservation, input, price, verb, disabled, onFinished }: Props) {
  // The payer depends on the deposit as well as the difference: a new deposit can rule out a
  // wallet that was fine for the rest.
  const payer = useChangePayer(price.newDeposit, price.difference);
  // A change that is not possible counts as not priced here, even if a price has arrived. This
  // holds for the wallet button too, which does not get the disabled flag itself.
  const { submit, renderWalletButton, paysByWallet, isSending, isChanged } = usePaidChange({
    reservation,
    input,
    paymentMethod: payer.method,
    difference: price.difference,
    isPriced: price.isPriced && !disabled,
    findPriceNews: price.findNews,
    // Reports the method the guest picked, which is undefined if they left the choice alone.
    trackPress: () =>
      SegmentService.client?.guestReservationPressedPayExtendedHour({
        bookingId: reservation.id,
        paymentMethod: payer.picked?.id,
        totalExtendPrice: price.difference,
      }),
    // The message comes with the answer to the change. The toast is shown before onFinished, which
    // lets the owner close the sheet.
    onChanged({ message }) {
      showToast({ type: ToastTypes.API_SUCCESS, text1: message });
      onFinished();
    },
  });

  // A failed price goes first and replaces the payment button with a retry, so nothing can be paid
  // unpriced. Then comes the wallet's own button, and last the plain one. The plain button shows
  // just the verb while disabled, and isChanged keeps it locked after success, so a press during
  // the closing sends nothing.
  return (
    <View style={styles.section}>
      <View style={styles.divider} />
      <PaymentMethodSelector {...payer.selector} />
      <DepositNote amount={price.newDeposit} countryCode={reservation.poolPrivate.country_code} />
      {price.hasFailed ? (
        <View style={styles.failure}>
          <Text role="alert" preset="subheadline" color="secondary" style={styles.words}>
            The price could not be loaded.
          </Text>
          <Button preset="smallPrimary" text="Try again" onPress={price.retry} />
        </View>
      ) : paysByWallet ? (
        renderWalletButton()
      ) : (
        <Button
          preset="fullWidthPrimary"
          text={disabled ? verb : `${verb} ${price.terms}`}
          loading={isSending || !price.isPriced}
          disabled={disabled || isChanged || payer.isMissing}
          onPress={submit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[3] },
  divider: { height: 2, backgroundColor: colors['accent-200'], opacity: 0.25 },
  failure: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: 52 },
  words: { flex: 1 },
});
