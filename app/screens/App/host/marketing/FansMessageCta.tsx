/*
 * Shows the card that leads to writing to a listing's fans, for the listing selected in the
 * analytics store. The query runs only with a usable id and again when the host returns to the
 * screen. Until the first answer a skeleton holds the card's place; after that the card stays, or
 * nothing is drawn if no listing came. A tap ends the "New" badge, reports the number of fans and
 * opens the choice of audience.
 */
import { radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { SkeletonLoader } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GetFansInfoQuery, GetFansInfoQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { useWakeUpCard } from '@/domain/hosting/marketing/useWakeUpCard';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';

/** The way to write to the listing's fans. It shows nothing where these did not load. */
export function FansMessageCta() {
  const { navigate } = useAppNavigation();
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const id = Number(listingId);
  // Number gives 0 for null and NaN for undefined, and neither is above 0, so both skip the query.
  const hasListing = id > 0;
  const { data, loading, reload } = useQuery(getFansInfo, {
    variables: { id },
    skip: !hasListing,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });
  // The query is skipped without a listing, and a reload must not get round that.
  useOnReturn(() => hasListing && reload());
  const { isNew, dismiss } = useWakeUpCard('Fans');

  // Present as soon as there is any data, so a refresh behind known data keeps the card and does
  // not fall back to the skeleton.
  const listing = data?.myPool;
  // Keeps the cards below in place, where a finger may already be.
  if (loading && !listing)
    return <SkeletonLoader height={isNew ? HEIGHT + BADGE : HEIGHT} style={styles.card} />;
  // Reached when the load has ended without a listing, or when none is selected.
  if (!listing || !listingId) return null;

  // The check above does not narrow listingId inside a function declaration, so it is repeated
  // here. The badge is dismissed only when the card really leads somewhere.
  function open(numberOfFans: number) {
    if (!listingId) return;
    dismiss();
    SegmentService.client?.hostMarketingPressedFansCard({ listingId, numberOfFans });
    navigate('FansChooseAudience', { listingId });
  }

  return (
    <MarketingTabSectionCta
      icon="FansCta"
      title="Send Love to your fans!"
      subtitle="Share promo codes & updates Via Lagunex to your fans."
      showNewBadge={isNew}
      onPress={() => open(listing.total_fans ?? 0)}
    />
  );
}

/** The card's height where its texts take three lines, and what the badge "New" adds to it. */
const HEIGHT = 100;
/**
 * With the badge the skeleton is 100 + 26 = 126 high, without it 100.
 */
const BADGE = 26;

/**
 * Of these counts the card reads total_fans alone, and sends it with the analytics event.
 */
export const getFansInfo: TypedDocumentNode<GetFansInfoQuery, GetFansInfoQueryVariables> = gql`
  query getFansInfo($id: Int!) {
    myPool(id: $id) {
      id
      guest_leads
      one_time_guests
      repeat_guests
      total_fans
    }
  }
`;

const styles = StyleSheet.create({ card: { borderRadius: radius.lg } });
