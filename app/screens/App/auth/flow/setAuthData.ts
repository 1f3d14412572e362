import { setAccessToken } from '@/core/credentials/accessToken';

/** The next request already carries the token, before its write has ended. */
export function setAuthData({ access_token }: { access_token: string }) {
  void setAccessToken({ accessToken: access_token });
}
