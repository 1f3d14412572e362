import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CoverImage } from '../../layout/CoverImage';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';

/** For texts over a picture: larger, they would hide it. */
export const overlaidType = { maxFontSizeMultiplier: 1.2 } as const;

const RATIOS = { scene: 4 / 3, wide: 16 / 9, square: 1 };

type Props = {
  source: number;
  /** Keeps the picture's room until it is there, so that no text jumps. */
  ratio?: keyof typeof RATIOS;
  style?: StyleProp<ViewStyle>;
  /** Laid over the picture. */
  children?: ReactNode;
};

export function GuidePicture({ source, ratio = 'scene', style, children }: Props) {
  return (
    <View style={[styles.frame, { aspectRatio: RATIOS[ratio] }, style]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <CoverImage image={source} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: radius.lg, overflow: 'hidden', backgroundColor: colors['accent-100'] },
});
