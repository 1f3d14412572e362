import { useUserStore } from '@/core/stores/userStore';

/** Whom somebody has blocked can't write to them, nor change a visit at their space. */
export const useIsBlockedBy = (personId?: string | number | null) =>
  useUserStore(({ user }) => !!user?.blocked_by_user_ids?.includes(Number(personId)));
