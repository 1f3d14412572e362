/*
 * Draws the pill that marks a listing as new. It takes no props, so whether it belongs on a card
 * is for the parent to decide.
 */
import { colors, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale } from '@/components';

export const CategoriesListingNewBadgeTestIds = { badge: 'categories-listing-new-badge' } as const;

export function CategoriesListingNewBadge() {
  return (
    <View testID={CategoriesListingNewBadgeTestIds.badge} style={styles.badge}>
      <LagunexSvg icon="Sparkle" width={16} color={colors.white} />
      <Typography size="xxs" emphasized color="white" fontSize={10} lineHeight={16} letterSpacing={0.15}>
        NEW
      </Typography>
    </View>
  );
}

/**
 * The height is a minimum, so larger text can stretch the pill. CC makes the black 80 % opaque,
 * 204 of 255.
 */
const styles = StyleSheet.create({
  badge: {
    minHeight: moderateScale(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.tiny,
    paddingLeft: horizontalSpacing.small - 2,
    paddingRight: horizontalSpacing.small,
    borderRadius: radius.full,
    backgroundColor: `${colors['blackAlpha-full']}CC`,
  },
});
