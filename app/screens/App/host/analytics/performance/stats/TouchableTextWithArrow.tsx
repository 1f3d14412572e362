/*
 * A link of bold accent text followed by an arrow, as wide as its content rather than its parent.
 * The text may shrink, so a long one wraps instead of pushing the arrow out of the row.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = { text: string; onPress(): void };

export const TouchableTextWithArrow = ({ text, onPress }: Props) => (
  <Touchable role="link" drawnHeight={HEIGHT} onPress={onPress} style={styles.row}>
    <Text preset="subheadline" weight="bold" color="text-accent" style={styles.text}>
      {text}
    </Text>
    <LagunexSvg icon="ArrowRight" width={16} height={16} color={colors['text-accent']} />
  </Touchable>
);

/**
 * Goes both to Touchable and to the row's minHeight, so the two agree.
 */
const HEIGHT = 28;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: presets[1],
    minHeight: HEIGHT,
  },
  text: { flexShrink: 1 },
});
