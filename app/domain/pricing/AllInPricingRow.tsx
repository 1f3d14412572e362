import { colors, Icon, presets, Text } from 'korvane';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { useIsInAllPricing } from './isInAllPricing';

const SPINNER_SIZE = 16;
const NARROW_WINDOW = 360;
const BESIDE_TEXT = { preset: 'subheadline-small', weight: 'semibold', color: 'secondary' } as const;
const ALONE = { preset: 'subheadline', weight: 'semibold' } as const;

type Props = {
  /** Stands first; without it only a guest who sees all-in prices gets a row. */
  listingText?: string;
  loading?: boolean;
  loadingColor?: string;
  /** A band that reaches over the side margins of its parent. */
  showBackground?: boolean;
};

export function AllInPricingRow({
  listingText,
  loading,
  loadingColor = colors['accent-500'],
  showBackground,
}: Props) {
  const isInAllIn = useIsInAllPricing();
  // The band's text is short enough for any phone; the collapsed sheet's is not.
  const isStacked = useWindowDimensions().width < NARROW_WINDOW && !showBackground;
  if (!listingText && !isInAllIn) return null;
  // Two texts must share one line on a narrow phone.
  const look = isInAllIn ? { ...BESIDE_TEXT, preset: 'caption' as const } : BESIDE_TEXT;

  return (
    <View style={[styles.row, isStacked && styles.stacked, showBackground && styles.band]}>
      {listingText && <Text {...look}>{listingText}</Text>}
      {loading && (
        <ActivityIndicator accessibilityLabel="Searching" size={SPINNER_SIZE} color={loadingColor} />
      )}
      {isInAllIn && (
        <View style={styles.row}>
          {listingText && !isStacked && <Text {...look}>•</Text>}
          <Text {...(listingText ? look : ALONE)}>Prices include all fees</Text>
          <Icon name="tag-two-tone" width={16} color="text-accent" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: presets[1],
  },
  stacked: { flexDirection: 'column', flexWrap: 'nowrap' },
  band: {
    marginHorizontal: -horizontalSpacing.midLarge,
    marginBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: verticalSpacing.small,
    backgroundColor: colors['background-secondary'],
  },
});
