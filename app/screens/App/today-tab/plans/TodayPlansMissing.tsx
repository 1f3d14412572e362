/*
 * Fills the place of the bookings with a skeleton while they load, or with an error and a retry
 * once loading has failed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { horizontalSpacing } from '@/components/theme/spacing';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import { BookingCardSkeleton } from './BookingCardSkeleton';

type Props = { hasFailed: boolean; onRetry(): Promise<unknown> };

/** In place of bookings that have not come. */
export function TodayPlansMissing({ hasFailed, onRetry }: Props) {
  const [isRetrying, setIsRetrying] = useState(false);

  // `hasFailed` may still be true during a new attempt, so `isRetrying` brings the skeleton back
  // meanwhile. `onRetry` must resolve even if loading fails again: a rejection would skip the last
  // step and leave the skeleton standing.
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
