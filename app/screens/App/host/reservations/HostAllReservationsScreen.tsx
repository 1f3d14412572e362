import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    HostAllReservationsScreen: { status: 'Upcoming' | 'Past' };
  }
}

export function HostAllReservationsScreen() {
  return <NotBuiltYet title="All reservations" />;
}
