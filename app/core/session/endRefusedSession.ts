import { UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { systemAlert } from '@/platform/systemAlert';
import { clearWithoutRegion } from './clearWithoutRegion';
import { handleLogout } from './handleLogout';

/** For whoever sends with `skipSessionExpiry` and hears that the session is over: says so, and signs out. */
export async function endRefusedSession() {
  systemAlert.show(UNAUTHENTICATED);
  handleLogout();
  await clearWithoutRegion().catch(() => {});
}
