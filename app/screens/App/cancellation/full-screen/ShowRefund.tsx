/*
 * Shows what a Klarna-paid booking gives back and cancels it once the guest confirms. The
 * cancellation's input and event arrive as route parameters, while the booking and the `track` and
 * `finish` callbacks come from the shared cancellation context. The payments read from the booking
 * are combined with the fee from the pricing summary into the texts on screen. Confirming runs the
 * cancellation first, and the flow is finished and tracked after it succeeds.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, LagunexSvg, LoadFailure, ScreenLayout, useSubmit } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { Localization } from '@/core/localization/Localization';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { readPayments, writeCredits } from '@/domain/refunds/readPayments';
import { cancelledByGuest, DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';
import { useCancelOwnBooking } from '@/domain/refunds/useCancelOwnBooking';
import { useCancellation } from './CancellationContext';
import type { StepProps } from './CancelRoutes';

/** The last step for a booking that was paid with Klarna, which keeps a fee: what comes back, and how. */
export function ShowRefund({ route }: StepProps<'ShowRefund'>) {
  const { input, event } = route.params;
  const { booking, track, finish } = useCancellation();
  const cancel = useCancelOwnBooking(booking);
  // The summary is fetched for its Klarna fee, and its loading and error state drive the layout
  // below, where `retry` backs the error screen.
  const { klarnaCancellationFee, loading, hasFailed, retry } = usePricingSummary({
    bookingId: booking.id,
    isHost: false,
    displayFees: false,
    forDisplayOnly: true,
    listingTimezone: booking.poolPrivate.time_zone,
  });

  // Money is formatted by the country of the listing, not by the guest's own settings.
  const write = (amount: number) => Localization(booking.poolPrivate.country_code).formatCurrency(amount);
  const { credits, card, klarna } = readPayments(booking);
  const total = credits + card + klarna;
  const creditsFormatted = writeCredits(credits);
  const cardFormatted = write(card);
  const totalFormatted = write(total);
  // A missing fee counts as 0, so the sum stays a number before the summary has arrived. With
  // 236.5 paid through Klarna and a fee of 11.83, this formats 224.67. The title inserts it
  // through a function because `replace` gives `$` a special meaning in a plain replacement
  // string.
  const viaKlarna = write(klarna - (klarnaCancellationFee ?? 0));
  // A payment part of 0 yields `false` and is filtered out, so no stray commas appear. Credits of
  // 20, no card payment and a Klarna payment give two phrases joined by one comma.
  const refundLabel = [
    credits > 0 && `${creditsFormatted} in credits`,
    card > 0 && `${cardFormatted} refunded to your original payment card in ${DAYS_TO_REFUND}`,
    klarna > 0 && `${viaKlarna} refuned via Klarna`,
  ]
    .filter(Boolean)
    .join(', ');

  const [submit, isCancelling] = useSubmit(async () => {
    // A falsy result ends the handler here, so the guest stays on this step and nothing is tracked
    // for a cancellation that did not happen.
    if (!(await cancel(input, event.isWithinPolicy))) return;
    finish();
    track(event, false, total);
  });

  return (
    <ScreenLayout
      addHorizontalSpacing
      loading={loading || isCancelling}
      loadingTransparent
      error={hasFailed}
      errorComponent={<LoadFailure message="We couldn't load your refund." onRetry={retry} />}
      footer={
        <View style={styles.footer}>
          <CentredText preset="subheadline" color="secondary">
            Cancelling is permanent and you will not be able to recover this reservation
          </CentredText>
          <Button
            preset="fullWidthPrimary"
            text={cancelledByGuest.confirm_cancellation}
            onPress={submit}
            style={styles.button}
          />
        </View>
      }
    >
      <StepNotice
        icon={<LagunexSvg icon="Money" />}
        title={cancelledByGuest.refund_klarna.replace('{amount}', () => viaKlarna)}
      >
        <NoticeText>{refundLabel}</NoticeText>
        <CentredText preset="caption" color="tertiary">
          {`You paid ${totalFormatted}`}
        </CentredText>
      </StepNotice>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  footer: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  button: { borderRadius: radius.sm },
});
