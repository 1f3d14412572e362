/*
 * Turns menu sections into a scrolling list of pressable rows. Hidden sections are dropped first;
 * each remaining one puts its heading, if it has a title, above its rows. A row whose content is
 * still awaited is drawn as a skeleton, so its badge hook does not run until the real row takes
 * that place. A mounted row reads its own badges for the listing, and a press on it runs its
 * action, opens its route and completes the badge, in that order.
 */
import { colors, iconColor, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { horizontalSpacing } from '@/components/theme/spacing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useReviewBadges } from '@/domain/hosting/to-dos/useReviewBadges';
import type { MenuRow, MenuSection } from './MenuSection';
import { RowSkeleton } from './RowSkeleton';
import { RowTag } from './RowTag';

type Props = {
  /**
   * Titles must differ among the shown sections, and labels within a section, because they serve
   * as React keys. A section without a title is keyed by its place after the hidden ones are
   * dropped: behind one hidden section its key is 0, and once that section shows it becomes 1,
   * which mounts its rows anew. A row that leaves out `visible` is shown.
   */
  data: MenuSection[];
  /** The listing whose to-dos the rows complete. */
  listingId: string | number | null | undefined;
  /** Gives the rows side margins. `headerComponent` has its own. */
  addHorizontalSpacing?: boolean;
  /** Scrolls with the rows. */
  headerComponent?: ReactNode;
};

/** A menu of a listing's editors. Its frame must not scroll. */
export const SectionList = ({ data, listingId, addHorizontalSpacing = false, headerComponent }: Props) => (
  <ScrollView
    bounces={false}
    overScrollMode="never"
    showsVerticalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.content}
  >
    {headerComponent}
    {data
      .filter(({ isHidden }) => !isHidden)
      .map((section, index) => (
        <View
          key={section.title ?? index}
          style={[section.showTopSpace && styles.apart, addHorizontalSpacing && styles.margins]}
        >
          {!!section.title && <Heading {...section} />}
          {section.data.map(
            ({ visible = true, ...row }) =>
              visible &&
              (row.isAwaited ? (
                <RowSkeleton key={row.label} />
              ) : (
                <SectionListRow key={row.label} row={row} listingId={listingId} />
              )),
          )}
        </View>
      ))}
  </ScrollView>
);

/**
 * Takes a whole section, spread into props. The link hangs on `titleRight` alone, so a handler
 * without that text draws nothing to press.
 */
const Heading = ({ title, titleRight, onTitleRightPress }: MenuSection) => (
  <View style={styles.heading}>
    <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
      {title}
    </Text>
    {!!titleRight && (
      <Touchable onPress={onTitleRightPress} style={styles.link}>
        <Text color="blue">{titleRight}</Text>
        <StrokeGlyphIcon name="chevron-right" size={18} color={colors['accent-500']} />
      </Touchable>
    )}
  </View>
);

type SectionListRowProps = { row: MenuRow; listingId: string | number | null | undefined };

/**
 * A component of its own because it calls a hook: the number of rows can change between renders,
 * and hooks called in the list's loop would then break React's order of hooks.
 */
function SectionListRow({ row, listingId }: SectionListRowProps) {
  const { needsReview, completeReview } = useReviewBadges(listingId, {
    postOnboardingStep: row.onboardingBadgeStep,
    wakeUpItem: row.wakeUpBadgeStep,
  });
  // Either source is enough. A row that sets `isReview` itself keeps the tag for as long as the
  // data says so, whatever happens to the badge.
  const isReview = row.isReview || needsReview;

  // An action and a route do not exclude each other: a row with both runs both. The action is not
  // awaited, but if it throws at once, neither the route nor the badge is reached.
  function press() {
    row.onPress?.();
    if (row.navigationKey) openRouteEntry(RootNavigation, row);
    completeReview();
  }

  // A row that is both new and up for review gets one dot but two tags.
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
      {(isReview || row.isNew) && <View style={styles.dot} />}
      {row.isNew && <RowTag label="NEW" />}
      {isReview && <RowTag label="REVIEW" />}
      <StrokeGlyphIcon name="chevron-right" size={18} color={iconColor.tertiary} />
    </Touchable>
  );
}

/**
 * `words` takes the free width and so pushes the dot, tags and chevron to the end of the row. A
 * disc of 40 with a padding of 12 above and below makes 64, so rows without an icon are held to
 * about the same height by `minHeight`.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: presets[4] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  apart: { marginTop: presets[4] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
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
