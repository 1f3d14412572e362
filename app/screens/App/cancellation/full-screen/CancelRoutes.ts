import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { CancelReservationInput } from '@/core/graphql/generated';
import type { CancelReason } from '@/domain/bookings/reasons/cancelReasons';
import type { GuestRefundParams } from '@/screens/App/refunds/choice/GuestRefund';

/** What a guest is about to confirm. */
export type Cancellation = {
  input: CancelReservationInput;
  /** What analytics is told. */
  event: { cancellationReason: string; isWithinPolicy: boolean };
};

/** The steps of a guest who cancels. */
export type CancelRoutes = {
  CancelSelect: undefined;
  CancelRequest: { reason: CancelReason };
  ConfirmCancelRequest: Cancellation;
  ConfirmCancelCoveredPassBooking: Cancellation;
  SelectRefundOption: GuestRefundParams;
  ShowRefund: Cancellation;
};

export type StepProps<Name extends keyof CancelRoutes> = NativeStackScreenProps<CancelRoutes, Name>;
