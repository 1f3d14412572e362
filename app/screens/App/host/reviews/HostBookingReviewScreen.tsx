import type { ScreenProps } from '@/core/navigation/routes';
import { HostBookingReview, type HostBookingReviewProps } from '@/screens/App/reviews/HostBookingReview';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    HostBookingReview: Omit<HostBookingReviewProps, 'onClose'> &
      Partial<Pick<HostBookingReviewProps, 'onClose'>>;
  }
}

/** The host's review of a guest. A link to another stay may arrive while it is open, and begins anew. */
export function HostBookingReviewScreen({ route, navigation }: ScreenProps<'HostBookingReview'>) {
  const { bookingPendingReviewOrId: stay } = route.params;
  return (
    <HostBookingReview
      key={typeof stay === 'string' ? stay : stay.id}
      onClose={() => navigation.goBack()}
      {...route.params}
    />
  );
}
