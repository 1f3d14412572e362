import { radius } from 'korvane';
import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useSkeletonPulse } from '@/components/loader/useSkeletonPulse';
import { color } from '@/components/theme/color';
import { windowWidth } from '@/components/theme/scaling';

type Props = {
  /** In hundredths of the window: a share of the parent would be nothing where the parent hugs its text. */
  width: number;
  style: StyleProp<TextStyle>;
};

/** A faint line in the ink of the text to come, so that it shows on any ground that the text would. */
export function TextPlaceholder({ width, style }: Props) {
  const opacity = useSkeletonPulse().interpolate({ inputRange: [0, 1], outputRange: [0.1, 0.2] });
  const { color: ink = color.text, ...box } = StyleSheet.flatten(style);

  return (
    <Animated.View
      aria-hidden
      style={[styles.line, { width: (windowWidth * width) / 100, backgroundColor: ink }, box, { opacity }]}
    />
  );
}

const styles = StyleSheet.create({
  line: { maxWidth: '100%', borderRadius: radius.sm },
});
