/*
 * Draws one menu row for a listing and handles the press on it. The row's data decides which parts
 * appear: the icon, description, dot and tags are each left out when their field is not set. Its
 * badge steps are handed to the badge hook, whose completion is called at the end of a press.
 */
import { colors, iconColor, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/domain/hosting/RouteEntry';
import { useReviewBadges } from '@/domain/hosting/to-dos/useReviewBadges';
import type { MenuRow } from './MenuSection';
import { RowTag } from './RowTag';

type Props = { row: MenuRow; listingId: string | number | null | undefined };

export function SectionListRow({ row, listingId }: Props) {
  const { completeReview } = useReviewBadges(listingId, {
    postOnboardingStep: row.onboardingBadgeStep,
    wakeUpItem: row.wakeUpBadgeStep,
  });

  // The row's own action comes first, so what it changes at once is in place before the route
  // opens. Without a `navigationKey` no route is opened, yet the badge is still completed.
  function press() {
    row.onPress?.();
    if (row.navigationKey) openRouteEntry(RootNavigation, row);
    completeReview();
  }

  return (
    <Touchable onPress={press} style={styles.row}>
      {row.icon && (
        <View style={styles.disc}>
          <LagunexSvg icon={row.icon} width={20} height={20} color={colors['text-accent']} />
        </View>
      )}
      <View style={styles.words}>
        <Text preset="headline" weight="regular">
          {row.label}
        </Text>
        {!!row.description && (
          <Text preset="subheadline" color="secondary">
            {row.description}
          </Text>
        )}
      </View>
      {(row.isReview || row.isNew) && <View style={styles.dot} />}
      {row.isNew && <RowTag label="NEW" />}
      {row.isReview && <RowTag label="REVIEW" />}
      <StrokeGlyphIcon name="chevron-right" size={18} color={iconColor.tertiary} />
    </Touchable>
  );
}

/**
 * The label's column grows to fill the row, which keeps the chevron at the far edge however short
 * the label is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: 64,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: 2 },
  dot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: colors['background-accent'] },
});
