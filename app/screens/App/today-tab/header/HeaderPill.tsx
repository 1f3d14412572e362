import { colors, radius, shadows, Text, type TextProps, Touchable, type TouchableProps } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

export const PILL_HEIGHT = 40;

/** A white pill on the picture. */
export const HeaderPill = ({ style, ...rest }: TouchableProps) => (
  <Touchable drawnHeight={PILL_HEIGHT} {...rest} style={[styles.pill, style]} />
);

export const PillText = (props: TextProps) => (
  <Text
    preset="caption"
    weight="bold"
    numberOfLines={1}
    maxFontSizeMultiplier={1.3}
    {...props}
    style={styles.text}
  />
);

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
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
