import { useAuthStore } from '@/core/session/authStore';

const plain = (email = '') => email.trim().toLowerCase();

/** Another address makes the typed password and the account that was found void. */
export function changeEmail(email: string) {
  const flow = useAuthStore.getState();
  if (plain(email) !== plain(flow.email)) {
    flow.setPassword(undefined);
    flow.setUserProfile(undefined);
  }
  flow.setEmail(email);
}
