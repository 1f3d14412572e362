import { setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';

/** Not awaited: the next request carries the token even before it is written. */
export function setAuthData({ access_token }: { access_token: string }) {
  const { setHasSession, setTypedProfile } = useAuthStore.getState();
  setHasSession(true);
  // Whoever gave up a sign-up before may be somebody else.
  setTypedProfile(undefined);
  void setAccessToken({ accessToken: access_token });
}
