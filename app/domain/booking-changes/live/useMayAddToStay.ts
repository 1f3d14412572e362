import { useUserStore } from '@/core/stores/userStore';
import { HelperService } from '@/domain/bookings/HelperService';
import { STAYS } from '@/domain/bookings/statusGroups';
import { getAcceptedOffer, type Offered } from '@/domain/reservations/specialOffer';
import {
  getLiveReservationStatus,
  type TimedReservation,
} from '@/domain/reservations/status/getLiveReservationStatus';

type Stay = Offered &
  TimedReservation &
  Parameters<typeof HelperService.isEditedBooking>[0] & {
    user: { id: string };
  };

/** Whether the signed-in user can have more time or more people at once: on their own stay, until it ends. */
export function useMayAddToStay(stay: Stay) {
  const userId = useUserStore((state) => state.user?.id);
  return (
    stay.user.id === userId &&
    STAYS.includes(stay.status) &&
    !getLiveReservationStatus(stay).didEnd &&
    !HelperService.isEditedBooking(stay) &&
    !getAcceptedOffer(stay)
  );
}
