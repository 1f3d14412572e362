import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { handleLogout } from '@/core/session/handleLogout';
import { userStore } from '@/core/stores/userStore';

/** Takes the account off this phone. The server is told nothing: it no longer knows the session. */
export async function leaveDeletedAccount(deletedUserId: string | undefined) {
  const { user } = userStore.getState();
  // An expired session may have signed out already, and a link may have signed somebody else in.
  if (user && user.id !== deletedUserId) return;
  if (user) handleLogout();
  await clearWithoutRegion().catch(() => {});
}
