import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageGuestSettings: { listingId: string; listingType?: string };
  }
}

export function ManageGuestSettings() {
  return <NotBuiltYet title="Guest settings" />;
}
