/*
 * Draws a short text on a small rounded chip. It skips rendering while its props are shallowly
 * equal, so a style object made anew by the parent each time defeats the memo.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

type TagProps = {
  label: string;
  size?: 'sm' | 'md';
  style?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
};

export const Tag = memo(function Tag({ label, size = 'sm', style, labelStyles }: TagProps) {
  return (
    <View style={[styles.chip, styles[size], style]}>
      <Typography size="xs" emphasized="semi" style={labelStyles}>
        {label}
      </Typography>
    </View>
  );
});

/**
 * Without alignSelf the chip would stretch to the width of a column. The sm chip is as high as its
 * text plus 4 above and below, while md has a fixed height.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: radius.sm,
    backgroundColor: colors['neutralLight-50'],
  },
  sm: { paddingVertical: 4 },
  md: { height: 32 },
});
