import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, color } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import { EditBookingGoogleApplePay } from './EditBookingGoogleApplePay';
import { useAnswerChange } from './useAnswerChange';

/** The answers to a change: the other side's yes or no, or its sender's second thoughts. */
export function ConfirmChangesFooter() {
  const { currentUserIsHost, guestIsUsingAppleGooglePay, selectedPaymentMethod, originalPricing } =
    useEditBookingContext();
  const price = useGetGuestPriceDifference(true);
  const { accept, decline, withdraw, running } = useAnswerChange(price);
  const isBusy = usePaymentLock((state) => state.isPaying);

  if (useIsOwnRequest())
    return (
      <Button
        preset="fullWidthBare"
        text="Cancel request"
        textStyle={{ color: color.palette.summerSun }}
        loading={running === 'cancel'}
        disabled={isBusy}
        onPress={withdraw}
      />
    );

  const { difference = 0 } = price;
  const hasSameEarnings = price.price.hostEarnings === originalPricing?.host_earnings;
  const isPaid = !currentUserIsHost && difference > 0;
  return (
    <>
      {price.newCharges === 0 && (!currentUserIsHost || hasSameEarnings) && (
        <Text preset="subheadline" color="secondary" style={styles.words}>
          {currentUserIsHost ? 'Your earnings stay the same.' : 'Your price stays the same.'}
        </Text>
      )}
      {isPaid && guestIsUsingAppleGooglePay ? (
        <EditBookingGoogleApplePay />
      ) : (
        <Button
          preset="fullWidthPrimary"
          text={isPaid ? 'Accept and pay' : 'Accept changes'}
          loading={price.loading || running === 'approve'}
          // Nobody agrees to what no price is shown for.
          disabled={isBusy || price.hasFailed || (isPaid && !selectedPaymentMethod)}
          onPress={accept}
        />
      )}
      <Button
        preset="fullWidthGhost"
        text="Decline changes"
        loading={running === 'decline'}
        disabled={isBusy}
        onPress={decline}
      />
    </>
  );
}

const styles = StyleSheet.create({ words: { textAlign: 'center' } });
