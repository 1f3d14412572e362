import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';

/** One request a host: the first that they saw expired, until they have understood. */
export function useExpiryExplanation(reservationId: string) {
  const userId = useUserStore((state) => state.user?.id);
  const isDue = useSheetsStore((state) =>
    state.firstTimeExpirationShownArray.some(
      (notice) => notice.userId === userId && notice.reservationId === reservationId && !notice.isDismissed,
    ),
  );

  function dismiss() {
    if (!userId) return;
    const notice = { userId, reservationId, isDismissed: true };
    useSheetsStore.getState().pushFirstTimeExpirationShownArray(notice);
  }

  return { isDue, dismiss };
}
