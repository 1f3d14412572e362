import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, Loader, useSubmit } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { usePaidChange } from '@/domain/booking-changes/sending/usePaidChange';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { noteStepTap, StepTapGuard } from '@/domain/bookings/StepTapGuard';
import { PaymentMethodSelector } from '@/domain/payments/cards/PaymentMethodSelector';
import { usePaymentMethods } from '@/domain/payments/usePaymentMethods';
import { DepositNote } from '@/domain/price-breakdown/deposit/DepositNote';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { AddedPrice } from './AddedPrice';
import { CHECK_IN_STEPS, type CheckInStep } from './checkInSteps';
import { getWish, hasChanges, withEdits } from './details/pendingEdits';
import { useCheckIn } from './useCheckIn';

type Props = {
  step: CheckInStep;
  setStep(step: CheckInStep): void;
  reservation: Reservation;
  disabled: boolean;
  canRequestAmenities: boolean;
};

const ONWARD: Record<CheckInStep, string> = {
  rules: 'I agree',
  fun: 'I agree',
  safe: 'I agree',
  details: 'Confirm',
  amenities: 'No thanks',
};

/** The way on. On the last step it has the guest's changes paid, and checks in. */
export function StepFooter({ step, setStep, reservation, disabled, canRequestAmenities }: Props) {
  const { filteredPendingAmenityEdits, ...pending } = useEditBookingContext();
  // What is priced is what is sent.
  const edits = { ...pending, pendingAmenityEdits: filteredPendingAmenityEdits };
  const price = useGetGuestPriceDifference(false, readSql(withEdits(reservation, edits).end_datetime_utc));
  const { selectedPaymentMethod, setSelectedPaymentMethod } = usePaymentMethods();
  const checkIn = useCheckIn(reservation.id);
  const [checkInOnly, isCheckingIn] = useSubmit(checkIn);

  const isLast = step === (canRequestAmenities ? 'amenities' : 'details');
  const isPriced = !price.loading && !price.hasFailed;
  const difference = price.newCharges ?? 0;

  const change = usePaidChange({
    reservation,
    paymentMethod: selectedPaymentMethod,
    difference,
    isPriced,
    findPriceNews: price.findNews,
    input: getWish(reservation, edits),
    async onChanged() {
      if (!(await checkIn())) edits.refetch();
    },
  });

  function goOn() {
    noteStepTap();
    const next = CHECK_IN_STEPS[CHECK_IN_STEPS.indexOf(step) + 1];
    if (isLast) checkInOnly();
    else if (next) setStep(next);
  }

  // Paid already, before a check-in that failed.
  const isSettled = isLast && change.isChanged;
  const lacksMethod = difference > 0 && !selectedPaymentMethod;
  return (
    <View style={styles.footer}>
      <Loader transparent loading={change.isSending || isCheckingIn} />
      <StepTapGuard key={step}>
        {!isSettled && hasChanges(step, reservation, edits) ? (
          <View style={styles.column}>
            {isLast && (
              <PaymentMethodSelector
                shrink
                selectedPaymentMethod={selectedPaymentMethod}
                onPaymentMethodChange={setSelectedPaymentMethod}
              />
            )}
            <DepositNote amount={price.newDeposit ?? 0} countryCode={reservation.poolPrivate.country_code} />
            <View style={styles.row}>
              <AddedPrice price={price} countryCode={reservation.poolPrivate.country_code} />
              <View style={styles.button}>
                {isLast && change.paysByWallet ? (
                  change.renderWalletButton()
                ) : (
                  <Button
                    preset="fullWidthPrimary"
                    text={isLast ? 'Continue and pay' : 'Continue'}
                    disabled={price.loading || (isLast && (!isPriced || lacksMethod))}
                    onPress={isLast ? change.submit : goOn}
                  />
                )}
              </View>
            </View>
          </View>
        ) : (
          <View style={styles.column}>
            {isSettled && (
              <Text preset="subheadline" style={styles.settled}>
                Your changes are booked. Now you can check in.
              </Text>
            )}
            <Button
              preset="fullWidthPrimary"
              text={isSettled ? 'Check in' : ONWARD[step]}
              disabled={disabled}
              onPress={goOn}
            />
          </View>
        )}
      </StepTapGuard>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
    backgroundColor: colors['background-primary'],
  },
  column: { gap: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  button: { flex: 1 },
  settled: { textAlign: 'center' },
});
