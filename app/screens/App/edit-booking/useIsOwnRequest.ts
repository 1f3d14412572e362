import { useUserStore } from '@/core/stores/userStore';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';

/** Whether the signed-in user has asked for the change that waits for an answer. */
export function useIsOwnRequest() {
  const { booking } = useEditBookingContext();
  const userId = useUserStore((state) => state.user?.id);
  return !!userId && booking?.booking_update_request?.requested_by.id === userId;
}
