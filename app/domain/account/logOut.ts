import { LinkHandler } from '@/core/links/LinkHandler';
import { handleLogout } from '@/core/session/handleLogout';

/** The person's own "Log out": the server also stops sending this phone their pushes. */
export async function logOut() {
  // First, because it reads the session. It goes on by itself: no server or push service may keep anybody signed in.
  void LinkHandler.removeDeviceToken();
  handleLogout();
}
