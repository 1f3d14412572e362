/*
 * Shows a row of tips of one type for the selected listing, under a heading with an explanation
 * behind a question mark. `useTips` runs the query for that type and one for the listing's
 * details, and a skeleton stands in until neither is still waiting for its first answer. The tips
 * that pass the filter each become a `TipCard`, which also gets the details for its button. The
 * parent hears through `onDataLoaded` whether the height has settled, and hears it again when
 * another listing is selected.
 */
import { HorizontalScroll, presets, radius, Typography } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import {
  listingDetailsForTipsAndPerformance,
  marketingTips,
  performanceTips,
} from '@/domain/listings/tipDocuments';
import { InfoIconSheet } from './InfoIconSheet';
import { TipCard, type TipType } from './TipCard';
import { SUPPORTED_TIPS } from './tipDestinations';

type Props = {
  type: TipType;
  /** Called with whether everything has loaded that may change the height of the row. */
  onDataLoaded?(isReady: boolean): void;
};

/** What the host of the selected listing could do for it. Draws nothing where there is no tip. */
export function Tips({ type, onDataLoaded }: Props) {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const { tips, listing, loading, hasDetails } = useTips(type, listingId);
  // A slot is a card and the gap after it. On a window 400 wide it is 340, which leaves 60 for the
  // padding and the edge of the next card. Snapping goes by whole slots, so the card's width and
  // the gap must keep adding up to this.
  const slot = 0.85 * useWindowDimensions().width;
  const infoSnapPoints = [...useSnapPoints(25, INFO_HEIGHT), '50%'];

  // Skipped queries are not loading either, so `loading` alone would report ready with no listing
  // selected.
  const isReady = !loading && hasDetails;
  // Reads the latest `onDataLoaded` without depending on it, so a parent that passes a new
  // function at every draw does not set off the effect.
  const tellReadiness = useEffectEvent(() => onDataLoaded?.(isReady));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another listing's tips are told anew
  useEffect(() => tellReadiness(), [isReady, listingId]);

  // Stands below the hooks, which have to run at every draw. An empty list during loading does not
  // count as no tips, or the skeleton would never show.
  if (!listingId || (tips.length === 0 && !loading)) return null;
  const { client } = SegmentService;

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Typography role="heading" variant="title" size="base">
          Tips
        </Typography>
        <InfoIconSheet
          title={`${type} tips`}
          description="Here's a few things you can do to improve your business performance on Lagunex"
          snapPoints={infoSnapPoints}
          onPress={() => type === 'Performance' && client?.hostPerfPressedInfoIconTips({ listingId })}
          onClose={() =>
            type === 'Performance'
              ? client?.hostPerfPressedClosePerfTips({ listingId })
              : client?.hostMarketingPressedCloseTips({ listingId })
          }
        />
      </View>
      {loading ? (
        <View role="progressbar" aria-label="Loading tips" style={styles.cards}>
          <SkeletonLoader width={slot - GAP} height={CARD_HEIGHT} style={styles.pending} />
        </View>
      ) : (
        <HorizontalScroll
          {...mouseDragProps}
          snapToInterval={slot}
          decelerationRate="fast"
          contentContainerStyle={styles.cards}
        >
          {tips.map(({ slug, title, description, button, pictures }) => (
            <View key={slug} style={{ width: slot }}>
              <TipCard
                slug={slug}
                title={title}
                description={description}
                ctaText={button}
                image={pictures?.medium}
                width={slot - GAP}
                type={type}
                listing={listing}
              />
            </View>
          ))}
        </HorizontalScroll>
      )}
    </View>
  );
}

/**
 * The last slot ends in this gap as well, so the row's right padding is reduced by it. It must
 * stay above `styles`, which reads it while the module loads.
 */
const GAP = presets[3];
/** The height of a tip with three lines of text, as most listings have: the content below must not move. */
const CARD_HEIGHT = 310;
/** The height of the explanation where a small phone breaks it into three lines. */
const INFO_HEIGHT = 190;

/** The tips of one type for a listing, asked for anew whenever their screen comes back to the front. */
function useTips(type: TipType, listingId: string | null) {
  const { context } = ownErrors;
  // Null becomes 0 here, which the queries never send, as each is skipped without a listing.
  const id = Number(listingId);
  const anew = { fetchPolicy: 'cache-and-network', context } as const;
  const options = (isAsked: boolean) => ({
    ...anew,
    variables: { data: { listing_id: id } },
    skip: !listingId || !isAsked,
  });

  // Hooks can't be called conditionally, so both lists have a query and the one of the other type
  // is skipped.
  const marketing = useQuery(marketingTips, options(type === 'Marketing'));
  const performance = useQuery(performanceTips, options(type === 'Performance'));
  const details = useQuery(listingDetailsForTipsAndPerformance, {
    ...anew,
    variables: { id },
    skip: !listingId,
  });
  // Only a query without data holds the row back. Tips from the cache therefore stay in view while
  // newer ones are fetched, and a query that has failed no longer counts as loading.
  const loading = [marketing, performance, details].some((query) => query.loading && !query.data);
  useOnReturn(() => {
    if (!listingId) return;
    // Only the list on show is reloaded, since the other was never asked for.
    (type === 'Marketing' ? marketing : performance).reload();
    // The details can have changed meanwhile too, such as the stealth mode that decides which link
    // a tip shares.
    details.reload();
  });

  const sellsMemberships = useFeatureFlag(FeatureFlags.MEMBERSHIPS, { onlyProd: true });
  // Relies on a skipped query having no data: otherwise marketing tips would win over performance
  // tips.
  const tips = marketing.data?.marketingTips ?? performance.data?.performanceTips ?? [];

  // An error counts as having the details, so a failed request does not keep the parent waiting;
  // the cards then go without a listing. Tips are held back until everything has loaded, and those
  // with a slug outside `SUPPORTED_TIPS` are left out, as is the one for memberships while its
  // flag is off.
  return {
    loading,
    hasDetails: !!(details.data || details.error),
    listing: details.data?.myPool,
    tips: loading
      ? []
      : tips.filter(
          ({ slug }) =>
            SUPPORTED_TIPS.includes(slug) && (sellsMemberships || slug !== 'start-selling-memberships'),
        ),
  };
}

const styles = StyleSheet.create({
  section: { gap: presets[2] },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  pending: { borderRadius: radius.lg },
  // Room for the shadows, which the row would clip.
  cards: {
    paddingLeft: horizontalSpacing.midLarge,
    paddingRight: horizontalSpacing.midLarge - GAP,
    paddingTop: presets[1],
    paddingBottom: presets[4],
  },
});
