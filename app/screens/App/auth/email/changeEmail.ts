import { useAuthStore } from '@/core/session/authStore';

const plain = (email = '') => email.trim().toLowerCase();

/** The password and the account that was found belong to one address, and go with it. */
export function changeEmail(email: string) {
  const flow = useAuthStore.getState();
  if (plain(email) !== plain(flow.email)) {
    flow.setPassword(undefined);
    flow.setUserProfile(undefined);
  }
  flow.setEmail(email);
}
