import { LinearGradient, presets, radius, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SkeletonLoader } from '@/components';
import { useFigures } from '@/core/graphql/useFigures';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { performanceOverallScore } from './performanceDocuments';
import { getBannerProps } from './performanceLevels';

/** How the selected listing does on the whole. What did not load is no praise. */
export function StatusBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const { data, isLoading, hasFailed } = useFigures(performanceOverallScore, {
    variables: { data: { pool_id: Number(listingId), period: 'ALL_TIME' } },
    skip: !listingId,
  });
  if (isLoading) return <SkeletonLoader height={HEIGHT} style={style} />;

  const banner = getBannerProps(data?.performanceOverview?.overall_score_rating ?? 'GREAT');
  if (hasFailed || !banner) return null;
  const { Picture, headline, subheadline, gradient } = banner;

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
          {headline}
        </Text>
        <Text preset="subheadline" color="text-on-accent">
          {subheadline}
        </Text>
      </View>
    </LinearGradient>
  );
}

const HEIGHT = 112;
const PICTURE = 72;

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
