import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    HostBookingReview: {
      bookingPendingReviewOrId: string | object;
      onClose?: (completed?: boolean) => void;
      onRatingSelected?: (rating: number) => void;
      shouldNotifySkipping?: boolean;
      fromScreen?: string;
      afterReview?: () => void;
    };
  }
}

export function HostBookingReviewScreen() {
  return <NotBuiltYet title="Review your guest" />;
}
