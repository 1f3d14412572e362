/*
 * Shows one review as a card of a given width: author, score, a shortened comment, its age and,
 * where onReply is given, a way to answer. The card fetches nothing and decides no rights; the
 * caller does so by passing onReply or leaving it out.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar, unescapeContent } from '@/components';
import type { AvatarUser } from '@/components/avatar/UserAvatarProps';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import { InvitedBadge } from './InvitedBadge';
import { is3orMoreMonthsOld } from './is3orMoreMonthsOld';
import { ReplyPill } from './ReplyPill';
import { ReviewAuthor } from './ReviewAuthor';
import { ReviewScore } from './ReviewScore';
import { writeTimeSince } from './reviewDates';
import { shortenComment } from './shortenComment';

type Props = {
  review: GuestReviewFragment;
  width: number;
  showsInvited: boolean;
  host?: AvatarUser | null;
  /** Only the host may. */
  onReply?(): void;
};

/** A glimpse of a review. */
export function ReviewStripCard({ review, width, showsInvited, host, onReply }: Props) {
  // The age is left out once is3orMoreMonthsOld holds for created_at. The badge needs both
  // showsInvited and a review marked is_beta_guest. With a host_response the reply area shows the
  // host's avatar and the time since the answer, otherwise the pill; pressing either calls
  // onReply.
  const { comment, created_at, is_beta_guest, host_response, host_responded_at } = review;

  return (
    <View style={[styles.card, { width }]}>
      <ReviewAuthor review={review} badge={showsInvited && is_beta_guest && <InvitedBadge />} />
      <ReviewScore review={review} />
      <Text color="secondary" numberOfLines={3}>
        {shortenComment(unescapeContent(comment))}
      </Text>
      {!is3orMoreMonthsOld(created_at) && (
        <Text preset="subheadline-small" color="tertiary">
          {writeTimeSince(created_at)}
        </Text>
      )}
      {onReply && (
        <View style={styles.reply}>
          {host_response ? (
            <Touchable onPress={onReply} style={styles.replied}>
              <UserAvatar size="xs" user={host} config={{ hideVerifications: true }} />
              <Text preset="subheadline" style={styles.words}>
                You replied {writeTimeSince(host_responded_at)}
              </Text>
            </Touchable>
          ) : (
            <ReplyPill onPress={onReply} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The reply area takes up spare height and keeps to the bottom, and the replied row stays at least
 * 44 high so that it is easy to press.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[2] + presets[1],
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
  },
  reply: { flexGrow: 1, justifyContent: 'flex-end' },
  replied: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flex: 1 },
});
