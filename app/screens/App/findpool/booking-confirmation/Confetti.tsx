/*
 * Throws 48 scraps of paper from the left and right edges and lets them flutter down out of the
 * window. The scraps are cut at random once per mount, and one shared clock runs from 0 to 1 when
 * isThrown turns true. Each Flight works out its place, turn and opacity from that clock alone, so
 * the flight runs without a React render per frame.
 */
import { colors } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const COUNT = 48;
const FLIGHT_MS = 4200;
const COLORS = [
  colors['accent-400'],
  colors['yellow-500'],
  colors['light-orange'],
  colors['accent-500'],
  colors['lagunex-brand-pink'],
];

/** Lengths are shares of the window; a turn is a full one. */
type Scrap = {
  id: number;
  color: string;
  isRound: boolean;
  fromLeft: boolean;
  reach: number;
  rise: number;
  sway: number;
  turns: number;
};

const between = (least: number, most: number) => least + Math.random() * (most - least);

/**
 * Neighbouring ids go to opposite sides, 24 scraps each, and the colours repeat after five.
 */
const cutScraps = (): Scrap[] =>
  Array.from({ length: COUNT }, (_, id) => ({
    id,
    color: COLORS[id % COLORS.length] ?? colors['accent-400'],
    isRound: id % 4 === 0,
    fromLeft: id % 2 === 0,
    reach: between(0.05, 0.95),
    rise: between(0.35, 0.8),
    sway: between(-0.06, 0.06),
    turns: between(-4, 4),
  }));

type FlightProps = { scrap: Scrap; clock: SharedValue<number>; width: number; height: number };

function Flight({ scrap, clock, width, height }: FlightProps) {
  const { fromLeft, reach, rise, sway, turns } = scrap;

  const flight = useAnimatedStyle(() => {
    const time = clock.get();
    // The air soon stops its way across, and then it only flutters down.
    const across = 1 - (1 - time) ** 5;
    // Starts at 0 for the left edge or 1 for the right and ends at the scrap's reach from that
    // edge. With a reach of 0.3 from the right, x goes from 1 to 0.7.
    const x = (fromLeft ? reach : 1 - reach) * across + (fromLeft ? 0 : 1 - across);
    const flutter = sway * Math.sin(time * 9);
    const up = rise * (1 - (1 - time) ** 6);
    // The fall is quadratic, so it overtakes the early rise. At time 1 a scrap stands at 0.6 -
    // rise + 1.5, at least 1.3 window heights down and thus out of sight.
    const down = 1.5 * time ** 2;
    // Hidden until the clock starts, then opaque until three quarters of the flight, and faded out
    // over the last one.
    return {
      opacity: time === 0 ? 0 : Math.min(1, (1 - time) * 4),
      transform: [
        { translateX: (x + flutter) * width },
        { translateY: (0.6 - up + down) * height },
        { rotateZ: `${turns * time}turn` },
        { rotateX: `${turns * 2 * time}turn` },
      ],
    };
  });

  return (
    <Animated.View
      style={[styles.scrap, scrap.isRound && styles.round, { backgroundColor: scrap.color }, flight]}
    />
  );
}

/** Thrown once from both sides of the window, as soon as `isThrown`. */
export function Confetti({ isThrown }: { isThrown: boolean }) {
  const { width, height } = useWindowDimensions();
  // The function itself is passed, so it runs for the first render and later renders keep the same
  // scraps.
  const [scraps] = useState(cutScraps);
  const clock = useSharedValue(0);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isThrown) clock.set(withTiming(1, { duration: FLIGHT_MS, easing: Easing.linear }));
  }, [isThrown, clock]);

  // Returns after the hooks, which have to run in the same order on every render.
  if (isStill) return null;
  return (
    <View aria-hidden style={styles.air}>
      {scraps.map((scrap) => (
        <Flight key={scrap.id} {...{ scrap, clock, width, height }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  air: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  scrap: { position: 'absolute', top: 0, left: 0, width: 8, height: 14, borderRadius: 2 },
  round: { width: 9, height: 9, borderRadius: 5 },
});
