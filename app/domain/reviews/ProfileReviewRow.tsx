/*
 * Draws one review in a profile's list: author, date, comment and stars. A null review gives grey
 * placeholders in the same row layout instead, so a list can mix loaded and awaited rows.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { avatarSizes } from '@/components/avatar/avatarSizes';
import { UserAvatar } from '@/components/avatar/UserAvatar';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { LoadingText } from '@/components/loader/LoadingText';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { UserReview } from './reviewQueries';

/**
 * Supplies the keys of the stars, and by its length the "out of 5" in the label.
 */
const STARS = [1, 2, 3, 4, 5];

/** A skeleton where there is no review yet. */
export function ProfileReviewRow({ review }: { review: UserReview | null }) {
  // Must come before the fields are read, since null has none. The avatar size is shared with the
  // real row, so the content moves little when it arrives.
  if (!review) {
    return (
      <View style={styles.row}>
        <View style={styles.author}>
          <SkeletonLoader width={avatarSizes.sm} height={avatarSizes.sm} style={styles.round} />
          <View style={styles.name}>
            <LoadingText loading loaderWidth={90} />
          </View>
        </View>
        <LoadingText loading preset="subheadline" loaderWidth={220} />
      </View>
    );
  }

  // The stars are rounded but the label is not: 4.4 draws four stars and is read as "Rated 4.4 out
  // of 5". A review without an author leaves the name blank, and one without a date shows none.
  const { commentedBy, created_at, comment, rating } = review;
  return (
    <View style={styles.row}>
      <View style={styles.author}>
        <UserAvatar size="sm" user={commentedBy} />
        <Text weight="bold" numberOfLines={2} style={styles.name}>
          {commentedBy?.formatted_name}
        </Text>
        <Text preset="caption" color="secondary">
          {created_at && writeInstant(created_at, 'July 04, 2024')}
        </Text>
      </View>
      <Text preset="subheadline" color="secondary">
        {comment}
      </Text>
      <View accessible role="img" aria-label={`Rated ${rating} out of ${STARS.length}`} style={styles.stars}>
        {STARS.slice(0, Math.round(rating)).map((star) => (
          <LagunexSvg key={star} icon="PassesOwnedStar" width={16} height={16} color={colors['accent-500']} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: presets[2] },
  author: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  round: { borderRadius: avatarSizes.sm / 2 },
  name: { flex: 1 },
  stars: { flexDirection: 'row', gap: presets[1] },
});
