import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import type { ScreenProps } from '@/core/navigation/routes';
import { ReviewCard } from '@/domain/reviews/ReviewCard';
import type { ReviewedListing } from '@/domain/reviews/reviewQueries';
import { HostReply } from './HostReply';
import { RespondToReviewForm } from './RespondToReviewForm';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    RespondToReview: { review: GuestReviewFragment; listingData: ReviewedListing };
  }
}

/** The host's one public answer to a review: to write, or to read and take back. */
export function RespondToReviewScreen({ route }: ScreenProps<'RespondToReview'>) {
  const { review, listingData: listing } = route.params;
  const [reply, setReply] = useState(review.host_response);
  const [hasDeleted, setHasDeleted] = useState(false);

  return (
    <ScreenLayout
      title="Guest review"
      addHorizontalSpacing
      keyboardAwareScrollViewProps={{
        keyboardShouldPersistTaps: 'handled',
        extraHeight: 100,
        contentContainerStyle: styles.content,
      }}
    >
      <ReviewCard review={{ ...review, host_response: null }} />
      {reply ? (
        <HostReply
          {...{ review, listing, reply }}
          onDeleted={() => {
            setHasDeleted(true);
            setReply(null);
          }}
        />
      ) : (
        <RespondToReviewForm {...{ review, listing }} autoFocus={!hasDeleted} onReplied={setReply} />
      )}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[5], paddingTop: presets[2] },
});
