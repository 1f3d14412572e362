import { useFormQuery } from '@/core/graphql/useFormQuery';
import type { ScreenProps } from '@/core/navigation/routes';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { GuestBookingReview } from './GuestBookingReview';
import { ReviewedStay } from './ReviewedStay';
import { StayToReview } from './StayToReview';

type Params = { bookingId: string; fromScreen?: string; afterReview?: () => void };

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Reviews: Params;
  }
}

/** The guest's review of a stay. A link to another stay may arrive while it is open, and begins anew. */
export const Reviews = ({ route, navigation }: ScreenProps<'Reviews'>) => (
  <StayReview key={route.params.bookingId} {...route.params} close={() => navigation.goBack()} />
);

function StayReview({ bookingId, fromScreen, afterReview, close }: Params & { close(): void }) {
  // A damaged link names no stay, and the server then finds none.
  const variables = { bookingId: Number(bookingId) || 0, bookingID: bookingId };
  const query = useFormQuery(reservationDetails, { variables });
  return (
    <StayToReview
      query={query}
      isReviewed={(stay) => !!stay.swimmer_review}
      refusal="You already reviewed this stay"
      failure="We couldn’t load your stay."
      onClose={close}
      head={<ReviewedStay />}
      testID="Reviews"
    >
      {(reservation) => (
        <GuestBookingReview
          reservation={reservation}
          onClose={close}
          fromScreen={fromScreen}
          isOwnScreen
          afterReview={afterReview}
        />
      )}
    </StayToReview>
  );
}
