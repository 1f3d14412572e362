/*
 * Draws the quality mark as a small pill with an icon, or nothing at all, depending on two flags.
 */
import { colors, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, verticalSpacing } from '@/components';
import { QUALITY_TEXT } from './cardTexts';

type Props = { isQuality?: boolean; isVisible?: boolean };

export function CategoriesListingBadge({ isQuality, isVisible }: Props) {
  // Both have to be set. One that is left out counts as false, so a quality listing shows no badge
  // until the parent passes `isVisible` too.
  if (!isVisible || !isQuality) return null;

  return (
    <View style={styles.badge}>
      <LagunexSvg icon="Rating" width={14} color={colors.white} />
      <Text preset="subheadline" weight="bold" color="white">
        {QUALITY_TEXT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.tiny,
    paddingHorizontal: verticalSpacing.small,
    paddingVertical: verticalSpacing.tiny,
    borderRadius: 6,
    backgroundColor: colors['background-accent'],
    boxShadow: shadows.control,
  },
});
