import { colors, presets, Text } from 'korvane';
import { FlatList, StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { LoadingText } from '@/components/loader/LoadingText';
import { moderateScale } from '@/components/theme/scaling';
import { toPossesive } from '@/components/utils/text/toPossesive';
import { ProfileReviewRow } from './ProfileReviewRow';
import type { UserReview } from './reviewQueries';

const SKELETON_ROWS = [null, null, null, null];

type Props = {
  user: { firstname?: string | null } | null | undefined;
  /** The profile itself is loading. */
  loadingDetails: boolean;
  reviewsLoading: boolean;
  reviews: readonly UserReview[];
  hasMoreReviews: boolean;
  totalReviewCount: number;
  onLoadMoreReviews(): void;
  /** Given where the reviews have failed to load. */
  onRetry?(): void;
};

export function ProfileReviews({
  user,
  loadingDetails,
  reviewsLoading,
  reviews,
  hasMoreReviews,
  totalReviewCount,
  onLoadMoreReviews,
  onRetry,
}: Props) {
  const isLoading = loadingDetails || (reviewsLoading && reviews.length === 0);
  const rows = isLoading ? SKELETON_ROWS : [...reviews, ...(hasMoreReviews ? [null] : [])];
  const whose = user?.firstname ? toPossesive(user.firstname) : 'User';

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <LoadingText role="heading" preset="title-4" weight="bold" loading={loadingDetails}>
          {whose} reviews {totalReviewCount > 1 && `(${totalReviewCount})`}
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
            <Text color="secondary">This user hasn't been reviewed yet.</Text>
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

const styles = StyleSheet.create({
  block: {
    flexShrink: 1,
    borderTopWidth: presets[2],
    borderTopColor: colors['gray-3'],
  },
  heading: { paddingHorizontal: presets[3], paddingTop: presets[3], paddingBottom: presets[2] },
  list: { flexGrow: 0, maxHeight: moderateScale(200) },
  rows: { gap: presets[3], padding: presets[3], paddingTop: presets[1] },
});
