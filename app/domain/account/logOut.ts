import { LinkHandler } from '@/core/links/LinkHandler';
import { handleLogout } from '@/core/session/handleLogout';

const SERVER_PATIENCE_MS = 3000;

/** The person's own "Log out": this phone also stops getting their pushes. */
export async function logOut() {
  // First, because it needs the session. A server that does not answer must not keep anybody signed in.
  await new Promise((resolve) => {
    const timer = setTimeout(resolve, SERVER_PATIENCE_MS);
    LinkHandler.removeDeviceToken().finally(() => resolve(clearTimeout(timer)));
  });
  handleLogout();
}
