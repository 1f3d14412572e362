/*
 * Lists the reviews of one listing page by page. The route's params choose the listing and the
 * mode, and a hook supplies the reviews with their loading, error and paging state. The list
 * spreads these over its parts: rows, a rating summary above them, a placeholder when there are
 * none, and a footer while more can be loaded. Summary and footer need at least one review, so the
 * placeholder stands alone. A failure goes to both placeholder and footer, and whichever is on
 * screen offers the retry.
 */
import { Button, colors, presets, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DuckNotice, horizontalSpacing, LagunexSvg, ListNotice, LongList, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsMe } from '@/domain/account/useIsMe';
import { ReplyPill } from '@/domain/reviews/card/ReplyPill';
import { ReviewCard } from '@/domain/reviews/card/ReviewCard';
import { ReviewSkeleton } from '@/domain/reviews/card/ReviewSkeleton';
import { replyToReview } from '@/domain/reviews/replyToReview';
import type { AnyReview, ReviewedListing, ReviewsMode } from '@/domain/reviews/reviewQueries';
import { useListingOrUserReviews } from '@/domain/reviews/useListingOrUserReviews';

/**
 * Merges the params of this screen into the app's route map, next to those that other modules add.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingReviews: { listingId: string; enteredFrom?: ReviewsMode };
  }
}

/** All reviews of a listing. Its host may answer them. */
export function ListingReviewsScreen({ route }: ScreenProps<'ListingReviews'>) {
  // Without `enteredFrom` the mode is 'pdp', which also turns the ordering on. Another mode loads
  // the reviews without it.
  const { listingId, enteredFrom = 'pdp' } = route.params;
  const { reviews, reviewsLoading, reviewsError, hasMoreReviews, listing, retry, handleFetchMoreReviews } =
    useListingOrUserReviews({ listingId, applyOrdering: enteredFrom === 'pdp' });
  // The host's id is undefined until the listing is there. For a reply, being the host is not
  // enough: `replyToReview` needs the listing too, and the check for `booking_id` narrows
  // `AnyReview` to the kind of review it takes.
  const isHost = useIsMe(listing?.user?.id);
  // Starts as true because the list opens unscrolled. Offsets under 1 count as the top, also the
  // negative ones of an iOS bounce: -30 and 0.5 give true, 1 gives false. Setting an unchanged
  // value does not render the screen again for each scroll event.
  const [isAtTop, setIsAtTop] = useState(true);
  // Spread into the placeholder and the footer alike: with no reviews the first reports the
  // failure, with some already on screen the second does.
  const failure = { hasFailed: !!reviewsError, onRetry: retry };

  // The end threshold counts in visible lengths: at 1, a list 700 points high asks for the next
  // page when 700 points are left below.
  return (
    <ScreenLayout preset="fixed" title="Reviews">
      <LongList
        data={reviews}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ReviewRow
            review={item}
            host={listing?.user}
            showsInvited={enteredFrom === 'host-analytics'}
            onReply={
              isHost && listing && 'booking_id' in item
                ? () => replyToReview(item, listing, enteredFrom)
                : undefined
            }
          />
        )}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={listing && reviews.length > 0 ? <RatingSummary listing={listing} /> : null}
        ListEmptyComponent={<NoReviews isLoading={reviewsLoading} {...failure} />}
        ListFooterComponent={
          reviews.length > 0 ? <MoreReviews hasMore={hasMoreReviews} {...failure} /> : null
        }
        onEndReached={() => {
          // After a failure the next page waits for a press.
          if (!reviewsError) handleFetchMoreReviews();
        }}
        onEndReachedThreshold={1}
        // At the top, a review that has come in since must be in sight.
        maintainVisibleContentPosition={{ disabled: isAtTop }}
        onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y < 1)}
      />
    </ScreenLayout>
  );
}

/**
 * Kept outside the screen so that its identity is stable; a component created during render would
 * be mounted anew for each separator.
 */
const Line = () => <View style={styles.line} />;

type ReviewRowProps = {
  review: AnyReview;
  host?: ReviewedListing['user'];
  /**
   * True only for visits from the host's analytics; the row hands it on to the card.
   */
  showsInvited: boolean;
  /** Only the host may. */
  onReply?(): void;
};

function ReviewRow({ review, host, showsInvited, onReply }: ReviewRowProps) {
  // Built once, then placed inside a touchable or left bare. With `onReply` the whole card can be
  // pressed, even when the review has an answer, while the pill is added only as long as
  // `host_response` is empty.
  const card = <ReviewCard review={review} host={host} showsInvited={showsInvited} />;
  return (
    <View style={styles.row}>
      {onReply ? <Touchable onPress={onReply}>{card}</Touchable> : card}
      {onReply && !review.host_response && <ReplyPill onPress={onReply} />}
    </View>
  );
}

/**
 * Two significant digits are kept: 4.857 reads "4.9" and 5 reads "5.0". A rating of 0 or null
 * leaves the star out. `pluralize` puts the count in front, so 1 gives "1 review" and 12 gives "12
 * reviews".
 */
function RatingSummary({ listing: { rating, reviewsCount, title } }: { listing: ReviewedListing }) {
  return (
    <View style={styles.summary}>
      {!!rating && (
        <View accessible aria-label={`Rated ${rating.toPrecision(2)} out of 5`} style={styles.rating}>
          <LagunexSvg icon="Rating" width={28} height={28} color={colors['accent-500']} />
          <Text preset="title-1" weight="extrabold">
            {rating.toPrecision(2)}
          </Text>
        </View>
      )}
      <View style={styles.words}>
        <Text weight="bold">{pluralize('review', reviewsCount, true)}</Text>
        <Text preset="subheadline" color="secondary" numberOfLines={2}>
          {title}
        </Text>
      </View>
    </View>
  );
}

type NoReviewsProps = { isLoading: boolean; hasFailed: boolean; onRetry(): void };

/** What stands in the place of reviews: they load, they failed, or there are none. */
function NoReviews({ isLoading, hasFailed, onRetry }: NoReviewsProps) {
  // Asked first, so that a running load shows skeletons even if an error is still set.
  if (isLoading) {
    return (
      <View aria-busy aria-label="Loading reviews" style={styles.skeletons}>
        <ReviewSkeleton />
        <ReviewSkeleton />
        <ReviewSkeleton />
        <ReviewSkeleton />
      </View>
    );
  }
  // An empty list after an error does not prove that there are no reviews, so the failure is asked
  // about before the notice says so.
  return (
    <View style={styles.notice}>
      {hasFailed ? (
        <ListNotice
          picture="ErrorNetwork"
          title="We couldn't load the reviews"
          action="Try again"
          onPress={onRetry}
        />
      ) : (
        <DuckNotice title="No reviews yet" message="Guests can leave one after their visit." />
      )}
    </View>
  );
}

type MoreReviewsProps = { hasMore: boolean; hasFailed: boolean; onRetry(): void };

/** The end of the list, while there is more to come. */
function MoreReviews({ hasMore, hasFailed, onRetry }: MoreReviewsProps) {
  // Goes before the failure: once no page is left, an error has nothing to retry here.
  if (!hasMore) return null;
  // The skeleton already stands here before the next page is requested, since the list asks for it
  // only near the end.
  return (
    <View style={styles.end}>
      {hasFailed ? (
        <View style={styles.failure}>
          <Text role="alert" color="secondary">
            We couldn't load more reviews.
          </Text>
          <Button variant="outline" buttonStyle="capsule" onPress={onRetry}>
            Try again
          </Button>
        </View>
      ) : (
        <ReviewSkeleton />
      )}
    </View>
  );
}

/**
 * `words` takes the width beside the star, so a long title wraps and is cut after two lines
 * instead of running off the screen.
 */
const styles = StyleSheet.create({
  line: {
    height: 1,
    marginHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['border-secondary'],
  },
  row: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
  },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[2],
    paddingBottom: presets[3],
  },
  rating: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  words: { flex: 1 },
  skeletons: { gap: presets[6], padding: horizontalSpacing.midLarge },
  notice: { paddingVertical: presets[5], paddingHorizontal: horizontalSpacing.midLarge },
  end: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[4] },
  failure: { alignItems: 'center', gap: presets[3] },
});
