import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageGuests: { initialFilter?: string; listingId?: string } | undefined;
  }
}

export function ManageGuestsScreen() {
  return <NotBuiltYet title="Your guests" />;
}
