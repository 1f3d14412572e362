import { useUserStore } from '@/core/stores/userStore';
import { HelperService } from '@/domain/bookings/HelperService';
import { STAYS } from '@/domain/bookings/statusGroups';
import {
  getLiveReservationStatus,
  type TimedReservation,
} from '@/domain/reservations/status/getLiveReservationStatus';

type Stay = TimedReservation &
  Parameters<typeof HelperService.isEditedBooking>[0] & {
    user: { id: string };
    booking_special_offer?: { id: string } | null;
  };

/** Whether the signed-in user can have more time or more people at once: on their own stay, until it ends. */
export function useMayAddToStay(stay: Stay) {
  const userId = useUserStore((state) => state.user?.id);
  return (
    stay.user.id === userId &&
    STAYS.includes(stay.status) &&
    !getLiveReservationStatus(stay).didEnd &&
    !HelperService.isEditedBooking(stay) &&
    !stay.booking_special_offer?.id
  );
}
