import { presets, Text } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, ScreenLayout } from '@/components';
import { CloseButton } from '@/domain/reviews/CloseButton';
import { isComplete, type ReviewDraft, ReviewFields } from '@/domain/reviews/ReviewFields';
import { ListingReviewCard, type ListingReviewCardProps } from './ListingReviewCard';

type Props = ListingReviewCardProps & {
  draft: ReviewDraft;
  onRate(rating: number): void;
  onWrite(comment: string): void;
  isSending: boolean;
  onSubmit(): void;
  onSkip(): void;
};

/** It keeps its place while it is being sent, so that a refused review is found as it was. */
export function ReviewForm({ reservation, draft, onRate, onWrite, isSending, onSubmit, onSkip }: Props) {
  const leave = (action: () => void) => () => {
    Keyboard.dismiss();
    action();
  };

  return (
    <ScreenLayout
      hideHeader
      addHorizontalSpacing
      loading={isSending}
      keyboardAwareScrollViewProps={{
        bounces: false,
        // The line under the words tells how many more there may be.
        extraHeight: presets[6],
        contentContainerStyle: styles.content,
      }}
      footer={
        <View style={styles.footer}>
          <Button
            preset="fullWidthBlue"
            text="Submit"
            disabled={!isComplete(draft)}
            onPress={leave(onSubmit)}
          />
        </View>
      }
      testID="GuestBookingReview"
    >
      <CloseButton onClose={leave(onSkip)} />
      <Text role="heading" preset="title-2">
        How was your trip?
      </Text>
      <ListingReviewCard reservation={reservation} />
      <ReviewFields
        draft={draft}
        onRate={onRate}
        onWrite={onWrite}
        starsLabel="Rate your experience"
        requiresStars
        wordsLabel="Tell us about it"
        placeholder="Share the details of your experience to the Lagunex community!"
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingTop: presets[3] },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
