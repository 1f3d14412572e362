/*
 * Draws a coloured banner with a picture and two texts for the overall rating of the selected
 * listing. The rating comes from a query over all time and is looked up in a table of banners, and
 * the listing's type chooses between two headlines. A skeleton shows while the rating loads.
 */
import { colors, LinearGradient, presets, radius, Text } from 'korvane';
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SkeletonLoader } from '@/components';
import type {
  PerformanceOverallScoreQuery,
  PerformanceOverallScoreQueryVariables,
  PerformanceRating,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFigures } from '@/core/graphql/useFigures';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { isPool } from '@/domain/listing-onboarding/isPool';
import GreatStatus from './assets/great-status.svg';
import OkayStatus from './assets/okay-status.svg';
import PoorStatus from './assets/poor-status.svg';

/** How the selected listing does on the whole. It shows nothing where that is not known. */
export function StatusBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const listingType = useListingType(listingId);
  // Number(null) would be 0, so the query is skipped until a listing is selected. The period is
  // fixed, whatever period is chosen for other figures.
  const { data, isLoading } = useFigures(performanceOverallScore, {
    variables: { data: { pool_id: Number(listingId), period: 'ALL_TIME' } },
    skip: !listingId,
  });
  if (isLoading) return <SkeletonLoader height={HEIGHT} style={style} />;

  const rating = data?.performanceOverview?.overall_score_rating;
  // A null rating and one without an entry both end in no banner, rather than in a default
  // verdict.
  const banner = rating && getBannerProps(rating);
  if (!banner) return null;
  // Where an entry has no headlineElsewhere, the headline serves for both. For FAIR a pool reads
  // "Just keep swimming." and another listing "Just keep going."; for GREAT both read the same.
  const { Picture, headline, headlineElsewhere = headline, subheadline, gradient } = banner;

  return (
    <LinearGradient
      colors={gradient}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.banner, style]}
    >
      <Picture aria-hidden width={PICTURE} height={PICTURE} />
      <View style={styles.words}>
        <Text role="heading" preset="headline" color="text-on-accent">
          {isPool(listingType) ? headline : headlineElsewhere}
        </Text>
        <Text preset="subheadline" color="text-on-accent">
          {subheadline}
        </Text>
      </View>
    </LinearGradient>
  );
}

/**
 * Serves as the skeleton's height and as the banner's minimum, so the page moves little when the
 * rating arrives. Longer words can still make the banner higher. The styles read it as the module
 * loads, so it has to stand above them.
 */
const HEIGHT = 112;
const PICTURE = 72;

type Banner = {
  Picture: ComponentType<SvgProps>;
  headline: string;
  /** Where guests don't come for a pool. */
  headlineElsewhere?: string;
  subheadline: string;
  /**
   * The left and the right colour. Two equal ones give a plain fill, as for FAIR and POOR.
   */
  gradient: readonly [string, string];
};

/**
 * The Record type asks for an entry for each rating in the generated type, so a rating added there
 * shows up here as a type error.
 */
const banners: Record<PerformanceRating, Banner> = {
  GREAT: {
    Picture: GreatStatus,
    headline: "You're Lagunex the best!",
    subheadline: 'You have a top listing, keep up the great work and check back regularly for new tips',
    gradient: [colors['accent-500'], colors['accent-600']],
  },
  FAIR: {
    Picture: OkayStatus,
    headline: 'Just keep swimming.',
    headlineElsewhere: 'Just keep going.',
    subheadline: 'By following a few more tips you can increase your earnings',
    gradient: [colors['accent-700'], colors['accent-700']],
  },
  POOR: {
    Picture: PoorStatus,
    headline: 'Your listing needs work…',
    subheadline: 'Improve your conversions and ranking by following these tips',
    gradient: [colors['text-tertiary'], colors['text-tertiary']],
  },
};

/** None for a level that a newer server may send. */
const getBannerProps = (level: PerformanceRating): Banner | undefined => banners[level];

const performanceOverallScore: TypedDocumentNode<
  PerformanceOverallScoreQuery,
  PerformanceOverallScoreQueryVariables
> = gql`
  query performanceOverallScore($data: PerformanceOverviewInput!) {
    performanceOverview(data: $data) {
      overall_score
      overall_score_rating
    }
  }
`;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: HEIGHT,
    paddingVertical: presets[3],
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
  },
  words: { flex: 1, gap: presets[1] },
});
