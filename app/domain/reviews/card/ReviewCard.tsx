/*
 * Puts a review together from top to bottom: its author and day, an optional note on the
 * invitation, the score, the comment and the host's answer. Each part but the author is left out
 * when the review has nothing for it, so one card serves reviews of listings and of people. The
 * parts get the review itself and pick their own fields from it.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar, unescapeContent } from '@/components';
import type { AvatarUser } from '@/components/avatar/UserAvatarProps';
import { writeRecentDay } from '@/domain/reviews/reviewDates';
import type { AnyReview } from '@/domain/reviews/reviewQueries';
import { InvitedBadge } from './InvitedBadge';
import { ReviewAuthor } from './ReviewAuthor';
import { ReviewScore } from './ReviewScore';

type Props = {
  /**
   * A review of a person may lack the answer and the invitation. Both are then undefined, and
   * their blocks aren't drawn.
   */
  review: AnyReview;
  /** The host's face stands beside the answer. */
  host?: AvatarUser | null;
  /** Hosts are told who came at another guest's invitation. */
  showsInvited?: boolean;
};

/** A whole review, with its host's answer. */
export function ReviewCard({ review, host, showsInvited = false }: Props) {
  const { created_at, comment, host_response, is_beta_guest } = review;
  // Tested after the conversion, so a comment that comes out empty adds no blank line to the card.
  const words = unescapeContent(comment);

  return (
    <View style={styles.card}>
      <ReviewAuthor review={review} day={writeRecentDay(created_at)} />
      {showsInvited && is_beta_guest && (
        <View style={styles.invited}>
          <InvitedBadge />
          <Text preset="subheadline-small" color="secondary">
            This guest was invited by the guest who booked
          </Text>
        </View>
      )}
      <ReviewScore review={review} />
      {!!words && <Text color="secondary">{words}</Text>}
      {!!host_response && (
        <View style={styles.response}>
          {host && <UserAvatar size="xs" user={host} config={{ hideVerifications: true }} />}
          <View style={styles.words}>
            <Text preset="subheadline" weight="bold">
              Host Response
            </Text>
            <Text preset="subheadline" color="secondary">
              {unescapeContent(host_response)}
            </Text>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The answer's words take the width that the small avatar leaves, or the whole row when there is
 * no host.
 */
const styles = StyleSheet.create({
  card: { gap: presets[2] + presets[1] },
  invited: { gap: presets[1] },
  response: { flexDirection: 'row', gap: presets[2] + presets[1], marginTop: presets[1] },
  words: { flex: 1, gap: 2 },
});
