/*
 * Draws one review with room around it, and lets the host answer it. The presence of `onReply` is
 * the permission: without it the card is bare and no pill appears.
 */
import { presets, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { ReplyPill } from '@/domain/reviews/ReplyPill';
import { ReviewCard } from '@/domain/reviews/ReviewCard';
import type { AnyReview, ReviewedListing } from '@/domain/reviews/reviewQueries';

type Props = {
  review: AnyReview;
  host?: ReviewedListing['user'];
  showsInvited: boolean;
  /** Only the host may. */
  onReply?(): void;
};

export function ReviewRow({ review, host, showsInvited, onReply }: Props) {
  // The same card goes into either branch. An answered review loses the pill but can still be
  // pressed by the host.
  const card = <ReviewCard review={review} host={host} showsInvited={showsInvited} />;
  return (
    <View style={styles.row}>
      {onReply ? <Touchable onPress={onReply}>{card}</Touchable> : card}
      {onReply && !review.host_response && <ReplyPill onPress={onReply} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
  },
});
