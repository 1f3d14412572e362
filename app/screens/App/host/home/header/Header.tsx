import { useUserStore } from '@/core/stores/userStore';
import { HeaderBand } from './HeaderBand';

/** The top of the host's bookings, whose profile has a tab of its own. The newer Today has `HeaderV2`. */
export function Header() {
  const isSignedIn = useUserStore(({ user }) => user !== null);
  if (!isSignedIn) return null;

  return <HeaderBand />;
}
