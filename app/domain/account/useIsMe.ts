import { useUserStore } from '@/core/stores/userStore';

/** Whether the id is that of the signed-in user. The server writes ids as texts here and as numbers there. */
export const useIsMe = (id?: string | number | null) =>
  useUserStore(({ user }) => !!id && String(user?.id) === String(id));
