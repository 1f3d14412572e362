import { setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';

/** The next request already carries the token, before its write has ended. */
export function setAuthData({ access_token }: { access_token: string }) {
  useAuthStore.getState().setHasSession(true);
  void setAccessToken({ accessToken: access_token });
}
