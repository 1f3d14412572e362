import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Guests: { listingId?: string; enteredFrom?: string } | undefined;
  }
}

export function SelectGuestsScreen() {
  return <NotBuiltYet title="Guest limits" />;
}
