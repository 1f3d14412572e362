import { GuestCompensation } from '@/core/enums/booking';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';

type Cancelled = {
  status: number;
  cancelled_by_role?: string | null;
  booking_host_cancellation?: { guest_compensation?: string | null } | null;
};

/** Its host has cancelled, and the guest has yet to choose what to get in return. */
export const awaitsRefundChoice = ({ status, cancelled_by_role, booking_host_cancellation }: Cancelled) =>
  status === BookingStatuses.Cancelled &&
  cancelled_by_role === 'Host' &&
  booking_host_cancellation?.guest_compensation === GuestCompensation.NotSelected;
