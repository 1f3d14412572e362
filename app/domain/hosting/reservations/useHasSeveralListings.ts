import { useUserStore } from '@/core/stores/userStore';

/** Whether a host's booking has to say which of their listings it is for. */
export const useHasSeveralListings = () =>
  useUserStore((state) => (state.user?.listing_ids?.length ?? 0) > 1);
