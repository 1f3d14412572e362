import type { GuestCompensation } from '@/core/enums/booking';
import type { ListingTypeName } from '@/core/enums/listing';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/** The part of a reservation that tells of its cancellation. */
export type CancelledReservation = Pick<
  Reservation,
  | 'status'
  | 'cancelled_by_role'
  | 'cancelled_at_utc'
  | 'confirmed_at'
  | 'cancel_reason'
  | 'cancel_reason_message'
  | 'cancel_chat_message'
  | 'host_will_earn'
  | 'is_in_refund_window'
  | 'start_datetime_utc'
  | 'guest_pass_id'
  | 'pass_hours_used'
  | 'reservation_price_total'
  | 'paymentBreakdown'
> & {
  cancelRefund: Omit<NonNullable<Reservation['cancelRefund']>, '__typename'> | null;
  booking_host_cancellation: { guest_compensation: GuestCompensation | null } | null;
  /** A lifeguard is paid for apart, and paid back in any case. */
  lifeguard?: object | null;
  user: { id: string };
  poolPrivate: {
    country_code: string;
    listingType: { name: ListingTypeName };
    cancellation_policy: { hours: number } | null;
  };
};
