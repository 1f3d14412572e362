/*
 * Fills the space below the bookings while a further page is awaited or has failed, and passes a
 * retry back to the parent.
 */
import { View } from 'react-native';
import { LoadFailure, verticalSpacing } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { ReservationCardLoading } from '@/domain/reservation-card/ReservationCardLoading';
import type { NextPage } from './useGuestBookings';

const PAGE_FAILED = "We couldn't load more bookings.";

export function BookingsListFooter({ nextPage, onRetry }: { nextPage: NextPage; onRetry(): void }) {
  // Stands before the early return because React needs the same hooks in each render, also in
  // those that draw nothing.
  useAnnouncement(nextPage === 'failed' ? PAGE_FAILED : undefined);
  if (nextPage === 'none') return null;

  return (
    <View style={{ paddingTop: verticalSpacing.large }}>
      {nextPage === 'failed' ? (
        <LoadFailure message={PAGE_FAILED} onRetry={onRetry} />
      ) : (
        <ReservationCardLoading />
      )}
    </View>
  );
}
