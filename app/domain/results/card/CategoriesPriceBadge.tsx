/*
 * Draws a price in a pill and, where wanted, the full price struck through in a tab on top of it.
 * Both texts come from `priceTexts`, and without them there is no badge.
 */
import { colors, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { type CardPrice, priceTexts } from './cardTexts';

/**
 * Shared by tab and pill, so that the two prices begin on one line.
 */
const SIDE_INSET = horizontalSpacing.small + 2;

type Props = CardPrice & { showModifiedPricing?: boolean };

export function CategoriesPriceBadge({ showModifiedPricing, ...amounts }: Props) {
  const texts = priceTexts(amounts);
  if (!texts) return null;
  // The wish alone is not enough: without a full price the pill stays plain.
  const hasTab = showModifiedPricing && texts.fullPrice !== undefined;

  return (
    <View style={styles.badge}>
      {hasTab && (
        <View style={styles.tab}>
          <Text preset="subheadline" color="white" style={styles.struck}>
            {texts.fullPrice}
          </Text>
        </View>
      )}
      <View style={[styles.pill, hasTab && styles.underTab]}>
        <Text preset="title-4" weight="extrabold" color="white">
          {texts.price}
        </Text>
      </View>
    </View>
  );
}

/**
 * `underTab` has to come after `pill` in the style list, since it overrides its colour, top
 * padding and upper left corner to join the two. The upper right corner stays round, as the tab
 * may be narrower than the pill.
 */
const styles = StyleSheet.create({
  badge: { alignItems: 'flex-start' },
  tab: {
    paddingHorizontal: SIDE_INSET,
    paddingTop: Math.round(verticalSpacing.tiny),
    // Otherwise the photo shows through a seam between tab and pill.
    marginBottom: -1,
    borderTopLeftRadius: radius.sm,
    borderTopRightRadius: radius.sm,
    backgroundColor: colors['background-accent'],
  },
  struck: { textDecorationLine: 'line-through', opacity: 0.8 },
  pill: {
    paddingHorizontal: SIDE_INSET,
    paddingVertical: verticalSpacing.tiny + 2,
    borderRadius: radius.md,
    backgroundColor: colors['neutralLight-950'],
  },
  underTab: { paddingTop: 0, borderTopLeftRadius: 0, backgroundColor: colors['background-accent'] },
});
