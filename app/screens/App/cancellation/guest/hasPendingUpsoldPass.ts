import { BookingGuestPassState } from '@/core/enums/passes';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/** A pass was sold with the booking, and is paid only once its trial has ended. */
export const hasPendingUpsoldPass = ({
  upsold_pass_id,
  guestPass,
}: Pick<Reservation, 'upsold_pass_id' | 'guestPass'>) =>
  !!upsold_pass_id && guestPass?.state === BookingGuestPassState.PENDING;
