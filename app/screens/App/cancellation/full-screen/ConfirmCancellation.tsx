/*
 * Confirms a cancellation that leaves the guest nothing to choose. Two route components supply the
 * words and Confirm does the work: it sends the input from the route params and, on success, lets
 * finish report the event and lead away. isWithinPolicy arrives with those params as an earlier
 * step decided it and is not judged afresh.
 */
import { LagunexSvg, ScreenLayout, useSubmit } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { moneyOf } from '@/domain/refunds/readPayments';
import { useCancelOwnBooking } from '@/domain/refunds/useCancelOwnBooking';
import { CancelFooter } from './CancelFooter';
import { useCancellation } from './CancellationContext';
import type { Cancellation, StepProps } from './CancelRoutes';

export const ConfirmCancelRequest = ({ route }: StepProps<'ConfirmCancelRequest'>) => (
  <Confirm
    cancellation={route.params}
    title="Your request will be cancelled and you won't be charged"
    detail="Any pending charges will be cancelled within 7 days"
    what="request"
  />
);

export function ConfirmCancelCoveredPassBooking({ route }: StepProps<'ConfirmCancelCoveredPassBooking'>) {
  const { booking } = useCancellation();
  // moneyOf gives a formatter for this booking, which is then applied to the total.
  const amount = moneyOf(booking)(booking.reservation_price_total);
  return (
    <Confirm
      cancellation={route.params}
      title={`Your booking will be cancelled and you will be refunded ${amount}`}
      detail="7-10 days to original payment method"
      what="booking"
    />
  );
}

/**
 * `what` ends the warning's sentence, so it has to be a bare noun such as "request".
 */
type Props = { cancellation: Cancellation; title: string; detail: string; what: string };

/** The last step where there is nothing to choose. */
function Confirm({ cancellation, title, detail, what }: Props) {
  const { booking, track, finish } = useCancellation();
  const cancel = useCancelOwnBooking(booking);
  // Tracking is handed to finish as a callback, so the event goes out after a successful
  // cancellation. A falsy result sends none and leaves the step open.
  const [submit, isCancelling] = useSubmit(async () => {
    if (await cancel(cancellation.input, cancellation.event.isWithinPolicy))
      finish(() => track(cancellation.event));
  });

  return (
    <ScreenLayout
      title="Confirm cancellation"
      showDivider
      addHorizontalSpacing
      footer={
        <CancelFooter
          warning={`* Cancelling is permanent and you will not be able to recover this ${what}`}
          text="Confirm cancellation"
          loading={isCancelling}
          onPress={submit}
        />
      }
    >
      <StepNotice icon={<LagunexSvg icon="RefundIcon" />} title={title}>
        <NoticeText>{detail}</NoticeText>
      </StepNotice>
    </ScreenLayout>
  );
}
