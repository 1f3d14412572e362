import { LinkHandler } from '@/core/links/LinkHandler';
import { handleLogout } from '@/core/session/handleLogout';

/** For the "Log out" button: also stops push notifications to this phone. */
export async function logOut() {
  // First, because it reads the session. Not awaited: no slow server may keep anybody signed in.
  void LinkHandler.removeDeviceToken();
  handleLogout();
}
