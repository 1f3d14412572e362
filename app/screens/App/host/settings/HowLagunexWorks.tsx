import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    HowLagunexWorks: { listingId: string | number };
  }
}

export function HowLagunexWorks() {
  return <NotBuiltYet title="Booking preferences" />;
}
