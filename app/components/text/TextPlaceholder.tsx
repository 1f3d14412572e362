import { colors, radius } from 'korvane';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Pulsing } from '@/components/loader/Pulsing';

type Props = {
  /** In hundredths of the window: a share of the parent would be nothing where the parent hugs its text. */
  width: number;
  style: StyleProp<TextStyle>;
};

/** A faint line, tinted by the text's own colour so that it shows on a dark ground too. */
export function TextPlaceholder({ width, style }: Props) {
  const windowWidth = useWindowDimensions().width;
  const { color: ink = colors['accent-700'], ...box } = StyleSheet.flatten(style);

  return (
    <Pulsing
      look="text"
      style={[styles.line, { width: (windowWidth * width) / 100, backgroundColor: ink }, box as ViewStyle]}
    />
  );
}

const styles = StyleSheet.create({
  line: { maxWidth: '100%', borderRadius: radius.sm },
});
