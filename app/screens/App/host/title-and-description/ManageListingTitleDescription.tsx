import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageListingTitleDescription: { listingId: string };
  }
}

export function ManageListingTitleDescription() {
  return <NotBuiltYet title="Title and description" />;
}
