import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { useUserStore } from '@/core/stores/userStore';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { isPaying } from '@/domain/payments/paymentLock';
import { useBookingNews } from '@/domain/reservations/useBookingNews';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import { BookingCardSkeleton } from './BookingCardSkeleton';
import { type BookingsData, summarize } from './summarize';
import { TodayPills } from './TodayPills';

/** Time for the server to know of a change. */
const AFTER_CHANGE_MS = 1000;

type Props = {
  /** Absent until they have come. */
  bookingsData: BookingsData | undefined;
  hasFailed?: boolean;
  /** Never rejects. */
  refetchBookings(): Promise<unknown>;
};

/** The guest's bookings in short. A guest without any gets `TodayPlansEmpty`, further down the page. */
export function TodayPlans({ bookingsData, hasFailed = false, refetchBookings }: Props) {
  const isSignedIn = useUserStore((state) => !!state.user?.id);
  const setShowEmptyPlans = useTodayTabStore((state) => state.setShowEmptyPlans);
  const refetchSoon = useDebouncedCall(refetchBookings, AFTER_CHANGE_MS);
  const [isArriving, setIsArriving] = useState(false);
  const summaries = summarize(bookingsData);
  const isEmpty =
    !!bookingsData && Object.values(summaries).every(({ amountOfBookings }) => !amountOfBookings);

  // Not while the guest pays: a wallet is another app, too, and the sheet that pays stands in a booking's
  // card.
  useOnReturn(() => {
    if (!isSignedIn || isPaying()) return;
    // What has happened to a booking meanwhile may have brought credits back.
    void refreshUserCache();
    setIsArriving(true);
    void refetchBookings().then(() => setIsArriving(false));
  });
  useBookingNews(refetchBookings);
  useEffect(() => setShowEmptyPlans(isEmpty), [isEmpty, setShowEmptyPlans]);

  if (!isSignedIn || isEmpty) return null;
  if (!bookingsData) return <TodayPlansMissing hasFailed={hasFailed} onRetry={refetchBookings} />;
  return (
    <TodayPills
      {...summaries}
      isArriving={isArriving}
      onChoose={() => setIsArriving(false)}
      onFinishEditBooking={refetchSoon}
    />
  );
}

type TodayPlansMissingProps = { hasFailed: boolean; onRetry(): Promise<unknown> };

/** In place of bookings that have not come. */
function TodayPlansMissing({ hasFailed, onRetry }: TodayPlansMissingProps) {
  const [isRetrying, setIsRetrying] = useState(false);

  async function retry() {
    setIsRetrying(true);
    await onRetry();
    setIsRetrying(false);
  }

  return (
    <>
      <TodayTabTitle title="Your bookings" />
      <View style={styles.inset}>
        {hasFailed && !isRetrying ? (
          <LoadFailure message="We couldn't load your bookings." onRetry={retry} />
        ) : (
          <BookingCardSkeleton />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: horizontalSpacing.midLarge } });
