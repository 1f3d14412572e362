import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    UserLocation: { locationPermission: string; onBack: () => void };
  }
}

export function UserLocation() {
  return <NotBuiltYet title="Your location" />;
}
