import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingReviews: { listingId: string; enteredFrom?: string };
  }
}

export function ListingReviewsScreen() {
  return <NotBuiltYet title="Reviews" />;
}
