import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ProfileScreen: undefined;
  }
}

export function ProfileScreen() {
  return <NotBuiltYet title="Profile" />;
}
