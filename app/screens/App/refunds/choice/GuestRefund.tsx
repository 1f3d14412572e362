import { HostCancelledRefund, type HostCancelledRefundProps } from './HostCancelledRefund';
import { OwnCancellationRefund, type OwnCancellationRefundProps } from './OwnCancellationRefund';

export type GuestRefundParams =
  | (HostCancelledRefundProps & { isBeingCancelledByGuest?: false })
  | (OwnCancellationRefundProps & { isBeingCancelledByGuest: true });

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestRefund: GuestRefundParams;
  }
}

/** In which a guest chooses how to get the money back: after the host has cancelled, or to cancel. */
export const GuestRefund = ({ route: { params } }: { route: { params: GuestRefundParams } }) =>
  params.isBeingCancelledByGuest ? (
    <OwnCancellationRefund {...params} />
  ) : (
    <HostCancelledRefund {...params} />
  );
