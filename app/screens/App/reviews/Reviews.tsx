import { useEffect, useState } from 'react';
import { LoadFailure, ScreenLayout } from '@/components';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ScreenProps } from '@/core/navigation/routes';
import { showError } from '@/core/toast/showError';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import { GuestBookingReview } from './GuestBookingReview';

type Params = { bookingId: string; fromScreen?: string; afterReview?: () => void };

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Reviews: Params;
  }
}

/** The guest's review of a stay. A link to another stay may arrive while it is open, and begins anew. */
export const Reviews = ({ route, navigation }: ScreenProps<'Reviews'>) => (
  <StayReview
    key={route.params.bookingId}
    {...route.params}
    // What ends by itself must close nothing that has been opened above.
    close={() => navigation.isFocused() && goBackIfAble()}
  />
);

function StayReview({ bookingId, fromScreen, afterReview, close }: Params & { close(): void }) {
  const { data, loading, refetch } = useQuery(reservationDetails, {
    // A damaged link names no stay, and the server then finds none.
    variables: { bookingId: Number(bookingId) || 0, bookingID: bookingId },
    fetchPolicy: 'network-only',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  // As it was at first: once the review is sent, the stay is fetched again.
  const [reservation, setReservation] = useState<Reservation>();
  if (!reservation && data?.reservationDetails) setReservation(data.reservationDetails);

  const wasReviewed = !!reservation?.swimmer_review;
  useEffect(() => {
    if (!wasReviewed) return;
    showError('You already reviewed this guest');
    goBackIfAble();
  }, [wasReviewed]);

  if (reservation && !wasReviewed) {
    return (
      <GuestBookingReview
        reservation={reservation}
        onClose={close}
        fromScreen={fromScreen}
        isOwnScreen
        afterReview={afterReview}
      />
    );
  }
  return (
    <ScreenLayout
      leftType="close"
      onLeftPress={goBackIfAble}
      loading={loading || wasReviewed}
      error={!loading && !reservation}
      errorComponent={
        <LoadFailure message="We couldn’t load your stay." onRetry={() => void refetch().catch(() => {})} />
      }
      testID="Reviews"
    />
  );
}
