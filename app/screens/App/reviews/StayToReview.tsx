import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { LoadFailure, ScreenLayout } from '@/components';
import { showError } from '@/core/toast/showError';
import { ReviewFormSkeleton } from './ReviewForm';

type Props<Stay> = {
  query: { data?: { reservationDetails?: Stay | null }; loading: boolean; reload(): void };
  isReviewed(stay: Stay): boolean;
  /** Said to whoever has reviewed it. */
  refusal: string;
  failure: string;
  onClose(): void;
  /** What the review begins with, as far as it is known. */
  head: ReactNode;
  testID: string;
  children(stay: Stay): ReactNode;
};

/** Waits for the stay that a review is opened for, and turns away whoever has reviewed it. */
export function StayToReview<Stay>({
  query,
  isReviewed,
  refusal,
  failure,
  onClose,
  head,
  testID,
  children,
}: Props<Stay>) {
  const navigation = useNavigation();
  const { data, loading, reload } = query;
  // As it was at first: once the review is sent, the stay may be fetched again.
  const [stay, setStay] = useState<Stay>();
  if (!stay && data?.reservationDetails) setStay(data.reservationDetails);

  const wasReviewed = !!stay && isReviewed(stay);
  useEffect(() => {
    if (!wasReviewed) return;
    showError(refusal);
    navigation.goBack();
  }, [wasReviewed, refusal, navigation]);

  if (stay && !wasReviewed) return children(stay);
  if (loading || wasReviewed)
    return (
      <ReviewFormSkeleton onClose={onClose} testID={testID}>
        {head}
      </ReviewFormSkeleton>
    );
  return (
    <ScreenLayout
      leftType="close"
      onLeftPress={onClose}
      error
      errorComponent={<LoadFailure message={failure} onRetry={reload} />}
      testID={testID}
    />
  );
}
