/*
 * Chooses the buttons under a change that waits for an answer. Its sender can only withdraw it,
 * while the other side sees the money in short and can accept or decline. One priced change feeds
 * the text, the answering hook and the wallet button, so they all speak of the same amounts. A
 * payment under way disables the plain buttons.
 */
import { colors } from 'korvane';
import { Button } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { MoneyInShort } from '@/screens/App/edit-booking/pricing/MoneyInShort';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import { PayToAccept } from './PayToAccept';
import { useAnswerChange } from './useAnswerChange';

/** The answers to a change: the other side's yes or no, or its sender's second thoughts. */
export function ConfirmChangesFooter() {
  const { currentUserIsHost, guestIsUsingAppleGooglePay, selectedPaymentMethod } = useEditBookingContext();
  const price = useGetGuestPriceDifference(true);
  const { accept, decline, withdraw, running } = useAnswerChange(price);
  const isBusy = usePaymentLock((state) => state.isPaying);

  // The hook runs on every render because no return comes before it. A hook added below this
  // branch would be skipped for the sender and break React's rule of a constant hook order.
  if (useIsOwnRequest())
    return (
      <Button
        preset="fullWidthBare"
        text="Cancel request"
        textStyle={{ color: colors['red-500'] }}
        loading={running === 'cancel'}
        disabled={isBusy}
        onPress={withdraw}
      />
    );

  // A price that is not there yet counts as no difference, so the button doesn't speak of paying
  // before an amount is known.
  const { difference = 0 } = price;
  const isPaid = !currentUserIsHost && difference > 0;
  return (
    <>
      <MoneyInShort change={price} />
      {isPaid && guestIsUsingAppleGooglePay ? (
        <PayToAccept price={price} />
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
