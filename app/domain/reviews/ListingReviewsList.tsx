/*
 * Loads the first page of a listing's reviews and lays them out as a horizontal strip of cards,
 * with a button that leads to the full list. The query result decides what is drawn: a failure
 * with a retry, nothing, or the strip. The mode and the user together decide whether cards offer a
 * reply, and the mode also picks the ordering, the analytics event and whether returning to the
 * screen reloads. The parent can follow the loading through onDataLoaded.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import {
  FlatList,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { horizontalSpacing, LoadFailure, mouseDragProps, UserAvatar, unescapeContent } from '@/components';
import type { AvatarUser } from '@/components/avatar/UserAvatarProps';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useIsMe } from '@/domain/account/useIsMe';
import { ListingOutlineButton } from '@/domain/listings/ListingOutlineButton';
import { InvitedBadge } from './card/InvitedBadge';
import { ReplyPill } from './card/ReplyPill';
import { ReviewAuthor } from './card/ReviewAuthor';
import { ReviewScore } from './card/ReviewScore';
import { is3orMoreMonthsOld } from './is3orMoreMonthsOld';
import { replyToReview } from './replyToReview';
import { writeTimeSince } from './reviewDates';
import { listingReviewsPaginatedQuery, type ReviewsMode } from './reviewQueries';
import { shortenComment } from './shortenComment';

type Props = {
  listingId?: string | number | null;
  mode: ReviewsMode;
  listStyle?: StyleProp<ViewStyle>;
  listingHost?: AvatarUser | null;
  HeaderComponent?: ComponentType;
  /** Hears true once there is an answer, good or bad. */
  onDataLoaded?(isLoaded: boolean): void;
};

/** A listing's first reviews side by side, and the way to all of them. Draws nothing where there is none. */
export function ListingReviewsList({
  listingId,
  mode,
  listStyle,
  listingHost,
  HeaderComponent,
  onDataLoaded,
}: Props) {
  const navigation = useAppNavigation();
  const { searchId } = useSearchAnalytics();
  const isHost = useIsMe(listingHost?.id);
  // Four fifths of the window, so that the next card peeks in: 320 of 400.
  const cardWidth = useWindowDimensions().width * 0.8;
  // A missing id would become 0 or NaN in Number(), but skip keeps such a query from being sent.
  // The cache-and-network policy draws cached reviews at once and still asks the server.
  const { data, error, loading, reload } = useQuery(listingReviewsPaginatedQuery, {
    variables: { id: Number(listingId), first: 10, page: 1, applyOrdering: mode === 'pdp' },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  // The host's tabs stay open for as long as the app does.
  useOnReturn(() => mode === 'host-analytics' && listingId && reload());

  // Data counts even while a reload runs; an error counts only once loading has ended. With no
  // listing id the query is skipped, and this stays false.
  const isLoaded = !!data || (!!error && !loading);
  const reportLoaded = useEffectEvent((value: boolean) => onDataLoaded?.(value));
  // Runs on mount and when isLoaded changes. The effect event calls the latest onDataLoaded, so a
  // parent that passes a new function on each render causes no repeated reports.
  useEffect(() => reportLoaded(isLoaded), [isLoaded]);

  // A failed reload does not get here while earlier data is held: the old cards stay.
  if (error && !loading && !data) {
    return (
      <View>
        {HeaderComponent && <HeaderComponent />}
        <LoadFailure message="The reviews did not load." onRetry={reload} />
      </View>
    );
  }

  const listing = data?.poolPublic;
  const reviews = data?.poolReviewsPaginated?.data ?? [];
  // Also the case during the first load, so HeaderComponent is left out until there are reviews to
  // head.
  if (!listing?.reviewsCount || reviews.length === 0) return null;
  const { rating, reviewsCount } = listing;

  function showAll() {
    // The prop may be a number, while the events and the route are given text: 1 becomes '1'.
    const id = String(listingId);
    if (mode === 'pdp') {
      // searchId is a ref, read at the press, so the event carries the search that is current
      // then.
      SegmentService.client?.userPressedViewReviews({
        displayedRating: rating,
        listingId: id,
        numReviews: reviewsCount,
        searchId: searchId.current,
      });
    } else {
      SegmentService.client?.hostPerfPressedSeeAllReviews({ listingId: id });
    }
    navigation.navigate('ListingReviews', { listingId: id, enteredFrom: mode });
  }

  // onReply is undefined unless the user is the host and the mode is host-analytics, and without
  // it a card has no reply area. The strip holds one page of up to ten reviews, but the button
  // names the listing's total; a total of one gives "Show all reviews", without a number.
  return (
    <View>
      {HeaderComponent && <HeaderComponent />}
      <FlatList
        horizontal
        data={reviews}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ReviewStripCard
            review={item}
            width={cardWidth}
            showsInvited={mode === 'host-analytics'}
            host={listingHost}
            onReply={
              isHost && mode === 'host-analytics' ? () => replyToReview(item, listing, mode) : undefined
            }
          />
        )}
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        style={listStyle}
        contentContainerStyle={styles.cards}
        {...mouseDragProps}
      />
      <View style={styles.button}>
        <ListingOutlineButton
          title={reviewsCount > 1 ? `Show all ${reviewsCount} reviews` : 'Show all reviews'}
          onPress={showAll}
        />
      </View>
    </View>
  );
}

type ReviewStripCardProps = {
  review: GuestReviewFragment;
  width: number;
  showsInvited: boolean;
  host?: AvatarUser | null;
  /** Given to the host only. */
  onReply?(): void;
};

/** A glimpse of a review. */
function ReviewStripCard({ review, width, showsInvited, host, onReply }: ReviewStripCardProps) {
  // The comment is unescaped before it is shortened, so the cut counts characters as read, not
  // entities such as &amp;. A response on the review swaps the pill for "You replied", yet both
  // call the same onReply.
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
 * Cards in the row stretch to the tallest one; the reply area grows into the spare height and sits
 * at its bottom, so replies line up across cards.
 */
const styles = StyleSheet.create({
  cards: { gap: presets[2] + presets[1], paddingHorizontal: horizontalSpacing.midLarge },
  button: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[3] },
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
