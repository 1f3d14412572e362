import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CheckInScreen: { reservation: unknown };
  }
}

export function CheckInScreen() {
  return <NotBuiltYet title="Check in" />;
}
