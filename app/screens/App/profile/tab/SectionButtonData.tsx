/*
 * Lays out what a row shows: title and optional caption on the left, then the review badge, then a
 * chevron. It takes no press itself, so the same content can stand in a `RowButton` or a
 * `StripeButton`. While `isAwaited` is set, title and caption go through `LoadingText` as loading,
 * and the rest is drawn as usual.
 */
import { colors, iconColor, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Badge, horizontalSpacing, LagunexSvg, LoadingText, StrokeGlyphIcon } from '@/components';
import type { SectionRow } from './SectionRow';

const ICON_SIZE = 20;

/**
 * `onPress` and `testID` are left out because they belong to the control around the content.
 */
export type SectionButtonDataProps = Omit<SectionRow, 'onPress' | 'testID'> & {
  caption?: string;
  /** The real words are not known yet: these only keep their room. */
  isAwaited?: boolean;
};

/** The content of a row, without the control that it stands in. */
export function SectionButtonData({
  title,
  caption,
  icon,
  hasBadge,
  hasReviewBadge,
  isAwaited,
}: SectionButtonDataProps) {
  // `hasReviewBadge` brings the dot along even without `hasBadge`, so a row to be reviewed has
  // both marks.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <View style={styles.label}>
          <View style={styles.title}>
            <LoadingText loading={isAwaited} weight="regular">
              {title}
            </LoadingText>
          </View>
          {icon && (
            <LagunexSvg icon={icon} width={ICON_SIZE} height={ICON_SIZE} color={colors['yellow-500']} />
          )}
          {(hasBadge || hasReviewBadge) && (
            <View role="img" aria-label="Needs attention" style={styles.dot} />
          )}
        </View>
        {caption && (
          <LoadingText loading={isAwaited} preset="caption" color="secondary">
            {caption}
          </LoadingText>
        )}
      </View>
      {hasReviewBadge && (
        <Badge backgroundColor={colors['background-danger']} style={styles.review}>
          <Text preset="caption" weight="semibold" color="white">
            REVIEW
          </Text>
        </Badge>
      )}
      <StrokeGlyphIcon name="chevron-right" size={16} color={iconColor.tertiary} />
    </View>
  );
}

/**
 * `words` takes all the free width, which keeps badge and chevron at the right edge. `title` may
 * shrink, so a long one gives way to the icon and the dot beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
  words: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: colors['background-danger'] },
  review: { paddingHorizontal: presets[2], paddingVertical: 2, borderRadius: radius.full },
});
