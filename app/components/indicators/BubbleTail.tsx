import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const OUTLINE = 'M16 17 L2.5 17 C1 17 0.3 15.8 1.4 14.9 C5.8 11.6 8.6 7.2 9.6 1.5 L16 1.5 Z';

export type BubbleTailProps = { color: string; direction: 'left' | 'right' };

/** Goes inside a chat bubble, and stands out of its lower corner, whose radius should be 10 at most. */
export function BubbleTail({ color, direction }: BubbleTailProps) {
  return (
    <View aria-hidden style={[styles.tail, direction === 'left' ? styles.left : styles.right]}>
      <Svg width={16} height={17} viewBox="0 0 16 17">
        <Path d={OUTLINE} fill={color} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  tail: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  left: { left: -5.5 },
  right: { right: -5.5, transform: [{ scaleX: -1 }] },
});
