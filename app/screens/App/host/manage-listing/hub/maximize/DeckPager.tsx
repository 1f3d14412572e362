/*
 * Draws a dot for each card between two carets, and keeps no state of its own. A press only
 * reports the wanted index through `onMove`, and the dots follow once `front` comes back changed.
 */
import { colors, Icon, MIN_TARGET, presets, radius } from 'korvane';
import { Pressable, StyleSheet, View } from 'react-native';

/**
 * `front` counts from 0, while the labels count from 1: index 0 of three cards reads "Go to card 1
 * of 3". The ids serve as keys, so they must differ.
 */
type Props = { ids: readonly string[]; front: number; onMove(index: number): void };

export function DeckPager({ ids, front, onMove }: Props) {
  // The carets stop at either end, so they do not ask for an index outside the deck.
  return (
    <View style={styles.pager}>
      <Icon
        name="caret-left"
        width={16}
        color="text-primary"
        aria-label="Previous card"
        disabled={front === 0}
        onPress={() => onMove(front - 1)}
      />
      <View style={styles.dots}>
        {ids.map((id, index) => (
          <Pressable
            key={id}
            role="button"
            aria-label={`Go to card ${index + 1} of ${ids.length}`}
            aria-selected={index === front}
            onPress={() => onMove(index)}
            style={({ pressed }) => [styles.target, pressed && styles.pressed]}
          >
            <View style={[styles.dot, index === front && styles.frontDot]} />
          </Pressable>
        ))}
      </View>
      <Icon
        name="caret-right"
        width={16}
        color="text-primary"
        aria-label="Next card"
        disabled={front === ids.length - 1}
        onPress={() => onMove(front + 1)}
      />
    </View>
  );
}

/**
 * The front dot is 10 wide instead of 8, inside a target of fixed size, so its neighbours stay
 * put.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: radius.full });

const styles = StyleSheet.create({
  pager: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    marginTop: presets[1],
  },
  dots: { flexDirection: 'row' },
  target: { width: presets[4], height: MIN_TARGET, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  dot: { ...circle(8), backgroundColor: colors['border-primary'] },
  frontDot: { ...circle(10), backgroundColor: colors['background-accent'] },
});
