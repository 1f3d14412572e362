import { NotBuiltYet } from '@/components/NotBuiltYet';
import { LogOutButton } from './LogOutButton';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ProfileScreen: undefined;
  }
}

export function ProfileScreen() {
  return (
    <NotBuiltYet title="Profile">
      <LogOutButton />
    </NotBuiltYet>
  );
}
