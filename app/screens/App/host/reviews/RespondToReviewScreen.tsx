import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    RespondToReview: { review: unknown; listingData: unknown };
  }
}

export function RespondToReviewScreen() {
  return <NotBuiltYet title="Respond to a review" />;
}
