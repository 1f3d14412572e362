/*
 * Gives the header's pills one look, with text that stays on one line. A style given to HeaderPill
 * overrides its own, but PillText sets its style last, so only `shrinks` decides there: true
 * becomes a flexShrink of 1, false 0.
 */
import { colors, radius, shadows, Text, type TextProps, Touchable, type TouchableProps } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

/**
 * Goes to Touchable and into the style, which must agree.
 */
const PILL_HEIGHT = 40;

/** A white pill on the picture. */
export const HeaderPill = ({ style, ...rest }: TouchableProps) => (
  <Touchable drawnHeight={PILL_HEIGHT} {...rest} style={[styles.pill, style]} />
);

/** On a narrow phone it gives way, if it `shrinks`. */
export const PillText = ({ shrinks = false, ...rest }: TextProps & { shrinks?: boolean }) => (
  <Text
    preset="caption"
    weight="bold"
    numberOfLines={1}
    maxFontSizeMultiplier={1.3}
    {...rest}
    style={{ flexShrink: Number(shrinks) }}
  />
);

/**
 * maxWidth holds a long place name within its parent, so that shrinking text gives way.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 44,
    maxWidth: '100%',
    minHeight: PILL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: moderateScale(12),
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
