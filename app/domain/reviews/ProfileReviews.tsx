/*
 * Shows a heading and a scrolling list of reviews for a user, or for one of their listings. The
 * props are turned into one array of rows in which null means "still to come", and
 * ProfileReviewRow draws a null as a skeleton. That leaves the list's empty state for loads that
 * have ended without reviews, where it shows either a retry or a message. The component holds no
 * state: pages and retries are the caller's work.
 */
import { colors, presets, Text } from 'korvane';
import { FlatList, StyleSheet, View } from 'react-native';
import { avatarSizes } from '@/components/avatar/avatarSizes';
import { UserAvatar } from '@/components/avatar/UserAvatar';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { LoadingText } from '@/components/loader/LoadingText';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { toPossesive } from '@/components/utils/text/toPossesive';
import { unescapeContent } from '@/components/utils/text/unescapeContent';
import { writeInstant } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import type { UserReview } from './reviewQueries';

/**
 * Four placeholders stand in for the first page, whose length is not yet known.
 */
const SKELETON_ROWS = [null, null, null, null];

type Props = {
  user: { firstname?: string | null } | null | undefined;
  /** The reviews are of one of the user's listings, not of the user. */
  ofListing?: boolean;
  /** The profile itself is loading. */
  loadingDetails: boolean;
  reviewsLoading: boolean;
  reviews: readonly UserReview[];
  hasMoreReviews: boolean;
  totalReviewCount: number;
  /**
   * Called as the list nears its end without a look at hasMoreReviews or reviewsLoading, so the
   * caller must cope with surplus calls.
   */
  onLoadMoreReviews(): void;
  /** Given where the reviews have failed to load. */
  onRetry?(): void;
};

export function ProfileReviews({
  user,
  ofListing = false,
  loadingDetails,
  reviewsLoading,
  reviews,
  hasMoreReviews,
  totalReviewCount,
  onLoadMoreReviews,
  onRetry,
}: Props) {
  // Loading a further page does not count, or the reviews being read would turn back into
  // skeletons.
  const isLoading = loadingDetails || (reviewsLoading && reviews.length === 0);
  // Three reviews with more to come make four rows, the last a skeleton. No reviews and none to
  // come make an empty array, which brings up ListEmptyComponent.
  const rows = isLoading ? SKELETON_ROWS : [...reviews, ...(hasMoreReviews ? [null] : [])];
  // "Anna" gives "Anna's" and "James" gives "James'"; without a first name the title is "User
  // reviews".
  const whose = user?.firstname ? toPossesive(user.firstname) : 'User';
  const title = ofListing ? 'Reviews of this space' : `${whose} reviews`;

  // The total is written only above one. Null rows have no id and are keyed by their index, while
  // a review keeps its own key as pages are added. The end counts as reached half a list height
  // early, so the next page can be asked for before the reader gets there.
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <LoadingText role="heading" preset="title-4" weight="bold" loading={loadingDetails}>
          {title} {totalReviewCount > 1 && `(${totalReviewCount})`}
        </LoadingText>
      </View>
      <FlatList<UserReview | null>
        data={rows}
        keyExtractor={(review, index) => review?.id ?? `skeleton-${index}`}
        renderItem={({ item }) => <ProfileReviewRow review={item} />}
        ListEmptyComponent={
          onRetry ? (
            <LoadFailure message="The reviews did not load." onRetry={onRetry} />
          ) : (
            <Text color="secondary">
              {ofListing ? "This space hasn't been reviewed yet" : "This user hasn't been reviewed yet."}
            </Text>
          )
        }
        onEndReached={() => onLoadMoreReviews()}
        onEndReachedThreshold={0.5}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

const STARS = [1, 2, 3, 4, 5];

/** A skeleton where there is no review yet. */
function ProfileReviewRow({ review }: { review: UserReview | null }) {
  // The skeleton shares the row and author styles with the loaded review, which limits the jump
  // when one replaces the other.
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

  const { commentedBy, created_at, comment, rating } = review;
  return (
    <View style={styles.row}>
      <View style={styles.author}>
        <UserAvatar size="sm" user={commentedBy} />
        <Text weight="bold" numberOfLines={2} style={styles.name}>
          {commentedBy?.formatted_name}
        </Text>
        <Text preset="caption" color="secondary">
          {created_at && writeInstant(created_at, 'July 04, 2024', DEVICE_ZONE)}
        </Text>
      </View>
      <Text preset="subheadline" color="secondary">
        {unescapeContent(comment)}
      </Text>
      <View accessible role="img" aria-label={`Rated ${rating} out of ${STARS.length}`} style={styles.stars}>
        {STARS.slice(0, Math.round(rating)).map((star) => (
          <LagunexSvg key={star} icon="PassesOwnedStar" width={16} height={16} color={colors['accent-500']} />
        ))}
      </View>
    </View>
  );
}

/**
 * The list takes its own height while short and scrolls within a scaled maximum once longer, which
 * keeps a long list from filling the popup.
 */
const styles = StyleSheet.create({
  block: {
    flexShrink: 1,
    borderTopWidth: presets[2],
    borderTopColor: colors['gray-3'],
  },
  heading: { paddingHorizontal: presets[3], paddingTop: presets[3], paddingBottom: presets[2] },
  list: { flexGrow: 0, maxHeight: moderateScale(200) },
  rows: { gap: presets[3], padding: presets[3], paddingTop: presets[1] },
  row: { gap: presets[2] },
  author: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  round: { borderRadius: avatarSizes.sm / 2 },
  name: { flex: 1 },
  stars: { flexDirection: 'row', gap: presets[1] },
});
