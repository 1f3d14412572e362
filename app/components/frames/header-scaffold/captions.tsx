/*
 * Draws a text caption for either side of a header, as bare words or as a pill. Both sides share
 * the bare form and the pill's box, but pick their own text components and colours. Presses are
 * left to whatever wraps the caption.
 */
import { colors, presets, radius, Spacer, Text, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { BACK_LABEL } from './leftLabels';
import { DISC_SIZE } from './NavGlyph';
import type { CaptionPreset } from './ScreenLayoutProps';

type Props = { caption: string; preset?: CaptionPreset };

export function LeftButtonV2({ caption, preset = 'default' }: Props) {
  // The bare form leaves here, so below anything but "primary" is the pale pill.
  if (preset === 'default') return <BareCaption caption={caption} />;

  // Only the pale pill can carry a chevron, and only for the exact text of `BACK_LABEL`: "Back"
  // gets one, "Save & exit" does not.
  return preset === 'primary' ? (
    <View style={[styles.pill, styles.primary]}>
      <Text {...PILL_TEXT} color="white">
        {caption}
      </Text>
    </View>
  ) : (
    <View style={[styles.pill, styles.secondary]}>
      {caption === BACK_LABEL && (
        <>
          <StrokeGlyphIcon name="chevron-left" size={16} style={styles.arrow} />
          <Spacer width={2} />
        </>
      )}
      <Typography {...PILL_TYPOGRAPHY} color="text-primary">
        {caption}
      </Typography>
    </View>
  );
}

export function RightButtonV2({ caption, preset = 'default' }: Props) {
  if (preset === 'default') return <BareCaption caption={caption} />;

  // No chevron on this side, whatever the caption says.
  return preset === 'primary' ? (
    <View style={[styles.pill, styles.primary]}>
      <Typography {...PILL_TYPOGRAPHY} color="text-on-inverse-primary">
        {caption}
      </Typography>
    </View>
  ) : (
    <View style={[styles.pill, styles.secondary]}>
      <Text {...PILL_TEXT} color="blackAlpha-full">
        {caption}
      </Text>
    </View>
  );
}

function BareCaption({ caption }: Props) {
  return (
    <Text numberOfLines={1} weight="semibold" color="text-accent" style={styles.words}>
      {caption}
    </Text>
  );
}

/**
 * `words` may shrink, so a long caption is cut to one line inside the pill instead of pushing past
 * it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: DISC_SIZE,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
  primary: { backgroundColor: colors['background-btn-primary'] },
  secondary: { backgroundColor: colors['neutralLight-200'] },
  arrow: { marginLeft: -presets[1] },
  words: { flexShrink: 1, maxWidth: '100%' },
});

/**
 * Reads `styles` as the module loads, so it has to stay below it. The components above read these
 * sets only when they render.
 */
const ONE_LINE = { weight: 'semibold', numberOfLines: 1, style: styles.words } as const;
const PILL_TEXT = { ...ONE_LINE, preset: 'subheadline-small' } as const;
const PILL_TYPOGRAPHY = { ...ONE_LINE, variant: 'body', size: 'sm', emphasized: true } as const;
