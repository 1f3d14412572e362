import { NotBuiltYet } from '@/components/NotBuiltYet';
import { LagunexPremiumProfileTouchpoint } from '@/screens/App/memberships/promotion/LagunexPremiumProfileTouchpoint';
import { LogOutButton } from './LogOutButton';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ProfileScreen: undefined;
  }
}

export function ProfileScreen() {
  return (
    <NotBuiltYet title="Profile">
      <LagunexPremiumProfileTouchpoint />
      <LogOutButton />
    </NotBuiltYet>
  );
}
