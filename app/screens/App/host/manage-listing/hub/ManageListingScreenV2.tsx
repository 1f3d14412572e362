import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageListingScreenV2: { listingId: string };
  }
}

export function ManageListingScreenV2() {
  return <NotBuiltYet title="Manage listing" />;
}
