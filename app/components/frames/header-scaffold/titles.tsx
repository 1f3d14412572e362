/*
 * Draws a header's title and subtitle in two forms: centred for the navigation row, or as a bold
 * block under it. The bold block first works out whether it has anything to show, then puts the
 * title line, perhaps with the right action beside it, above the subtitle. Its parts all take the
 * same header props and pick out what they need.
 */
import { evenLines, presets, Text, Touchable, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextOrElement } from '@/components/frames/TextOrElement';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';
import { RightButtonV2 } from './captions';
import type { ScaffoldHeaderProps } from './ScreenLayoutProps';

/**
 * The caller sets the line limit. `defaultNavTitleStyle` comes last, so it can override the
 * centring.
 */
export function DefaultTitle({
  title,
  defaultNavTitlePreset = 'headline',
  titleWeightOverride,
  titleColorOverride,
  defaultNavTitleStyle,
  maxLines,
}: ScaffoldHeaderProps & { maxLines: number }) {
  return (
    <TextOrElement
      role="heading"
      preset={defaultNavTitlePreset}
      weight={titleWeightOverride}
      color={titleColorOverride}
      numberOfLines={maxLines}
      style={[styles.centred, defaultNavTitleStyle]}
    >
      {title}
    </TextOrElement>
  );
}

export function DefaultSubtitle({ subtitle }: ScaffoldHeaderProps) {
  return (
    <TextOrElement preset="caption" color="secondary" numberOfLines={1} style={styles.centred}>
      {subtitle}
    </TextOrElement>
  );
}

/** What the bold form sets under the navigation row. */
export function BoldBlock(props: ScaffoldHeaderProps) {
  const { title, subtitle, breadcrumbTitle, icon, right, rightButtonPositionOnBold } = props;
  // Without "down", `right` is ignored here and does not keep the block alive.
  const hasRight = rightButtonPositionOnBold === 'down' && !!right;
  // A right action alone is enough for a title line, even with no title, breadcrumb or icon.
  const hasTitleLine = !!(title || breadcrumbTitle || icon) || hasRight;
  // Returning nothing matters: an empty block would still add its bottom padding and leave a gap.
  if (!hasTitleLine && !subtitle) return null;

  return (
    <View style={styles.block}>
      {hasTitleLine && (
        <View style={styles.line}>
          <BoldTitle {...props} />
          {hasRight && <RightLargeButton {...props} />}
        </View>
      )}
      <BoldSubtitle {...props} />
    </View>
  );
}

/**
 * Takes all the width that the right action leaves, which pushes that action to the far edge. The
 * words shrink and wrap so that the icon keeps its place.
 */
function BoldTitle({ title, breadcrumbTitle, icon, titlePresetOverride = 'title-2' }: ScaffoldHeaderProps) {
  return (
    <View style={styles.boldTitle}>
      {!!breadcrumbTitle && (
        <Text color="blue" weight="bold" preset="subheadline">
          {breadcrumbTitle}
        </Text>
      )}
      <View style={styles.line}>
        <TextOrElement
          role="heading"
          preset={titlePresetOverride}
          textBreakStrategy="balanced"
          style={[styles.wrapping, evenLines]}
        >
          {title}
        </TextOrElement>
        {!!icon && <LagunexSvg icon={icon} width={32} />}
      </View>
    </View>
  );
}

function BoldSubtitle({ subtitle }: ScaffoldHeaderProps): ReactNode {
  // An element is drawn as given, with none of the text styling below.
  if (typeof subtitle !== 'string') return subtitle;
  // An empty string would otherwise leave a blank line of text.
  if (!subtitle) return null;

  return (
    <Typography variant="body" size="base" weight="medium" color="secondary">
      {subtitle}
    </Typography>
  );
}

function RightLargeButton({ right, loading, onRightPress }: ScaffoldHeaderProps): ReactNode {
  // An element handles its own presses, so neither `loading` nor `onRightPress` reaches it from
  // here.
  if (typeof right !== 'string') return right;

  return (
    <Touchable
      drawnHeight={24}
      disabled={loading}
      onPress={() => onRightPress?.()}
      style={styles.largeButton}
    >
      <RightButtonV2 caption={right} />
    </Touchable>
  );
}

/**
 * `largeButton` stops at 45% of the line, so a long caption cannot crowd out the title.
 */
const styles = StyleSheet.create({
  centred: { maxWidth: '100%', textAlign: 'center', textAlignVertical: 'center' },
  block: { gap: presets[1], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  boldTitle: { flex: 1 },
  wrapping: { flexShrink: 1 },
  largeButton: { minWidth: 44, maxWidth: '45%', alignItems: 'flex-end' },
});
