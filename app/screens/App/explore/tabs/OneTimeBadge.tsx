/*
 * Marks a category as new with a small label over the corner of its tab. It shows for listed
 * categories alone, and for some of them just until it has been dismissed.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { buildOneTimeBadgeName, categoriesToMarkAsNew, categoriesWithDismissibleBadge } from './newBadge';
import { BADGE_RISE } from './stripLook';

type Props = { category: string; isHomePage?: boolean; badgeText?: string };

export function OneTimeBadge({ category, isHomePage, badgeText = 'NEW' }: Props) {
  // The dismissal is looked up for categories whose badge can be dismissed; for others this is
  // false and the badge stays.
  const isDismissed = useSheetsStore(
    (sheets) =>
      categoriesWithDismissibleBadge.includes(category) &&
      sheets.isSheetDismissed(buildOneTimeBadgeName(category, isHomePage)),
  );
  if (isDismissed || !categoriesToMarkAsNew.includes(category)) return null;

  return (
    <View style={styles.badge}>
      <Text preset="caption" weight="bold" color="white" allowFontScaling={false} style={styles.text}>
        {badgeText}
      </Text>
    </View>
  );
}

/**
 * The badge reaches past the top when its rise exceeds 2: a rise of 8 would give -6. It takes no
 * touches, so a press there still reaches the tab.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 2 - BADGE_RISE,
    right: -presets[2],
    paddingHorizontal: presets[1] * 1.5,
    borderRadius: radius.full,
    backgroundColor: colors['blackAlpha-full'],
    pointerEvents: 'none',
  },
  text: { fontSize: 11 },
});
