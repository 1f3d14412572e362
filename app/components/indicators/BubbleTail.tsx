import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** How far it stands out. */
const REACH = 6;

/** Leaves the bubble's edge in a curve. */
const OUTLINE = `M16 17 L2 17 C0.7 17 0.3 15.9 1.3 15.2 C4.5 13 ${REACH} 9.4 ${REACH} 3 L${REACH} 0 L16 0 Z`;

type BubbleTailProps = { color: string; direction: 'left' | 'right' };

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
  left: { left: -REACH },
  right: { right: -REACH, transform: [{ scaleX: -1 }] },
});
