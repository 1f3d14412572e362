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

/** Lengths are shares of the window, from its top left corner; a turn is a full one. */
type Scrap = {
  id: number;
  color: string;
  isRound: boolean;
  startX: number;
  endX: number;
  startY: number;
  rise: number;
  fall: number;
  sway: number;
  turns: number;
};

type Throw = { count: number; flightMs: number; aim(id: number): Omit<Scrap, 'id' | 'color' | 'isRound'> };

const between = (least: number, most: number) => least + Math.random() * (most - least);
const flutter = () => ({ sway: between(-0.06, 0.06), turns: between(-4, 4) });

const THROWS = {
  /** Up from the two edges. */
  sides: {
    count: 48,
    flightMs: 4200,
    aim: (id) => ({
      startX: id % 2,
      endX: between(0.05, 0.95),
      startY: 0.6,
      rise: between(0.35, 0.8),
      fall: 1.5,
      ...flutter(),
    }),
  },
  /** A burst from the middle of the top edge. */
  top: {
    count: 150,
    flightMs: 3800,
    aim: () => ({
      startX: 0.5,
      endX: between(-0.15, 1.15),
      startY: -0.03,
      rise: -between(0, 0.55),
      fall: between(0.5, 0.9),
      ...flutter(),
    }),
  },
} satisfies Record<string, Throw>;

type Props = {
  /** The confetti flies each time that this turns true, and at once if it is true from the start. */
  isThrown: boolean;
  from?: keyof typeof THROWS;
};

/** Flies over the whole window and lets touches through. Nothing for whoever wants no motion. */
export function Confetti({ isThrown, from = 'sides' }: Props) {
  const isStill = useReducedMotion();
  return isThrown && !isStill && <Shower {...THROWS[from]} />;
}

/** One throw, which leaves nothing behind to be drawn. */
function Shower(thrown: Throw) {
  const { width, height } = useWindowDimensions();
  const [scraps] = useState(() => cutScraps(thrown));
  const [hasLanded, setHasLanded] = useState(false);
  const clock = useSharedValue(0);
  const { flightMs } = thrown;

  useEffect(() => {
    clock.set(withTiming(1, { duration: flightMs, easing: Easing.linear }));
    const landing = setTimeout(() => setHasLanded(true), flightMs);
    return () => clearTimeout(landing);
  }, [clock, flightMs]);

  if (hasLanded) return null;
  return (
    <View aria-hidden style={styles.air}>
      {scraps.map((scrap) => (
        <Flight key={scrap.id} {...{ scrap, clock, width, height }} />
      ))}
    </View>
  );
}

const COLORS = [
  colors['accent-400'],
  colors['yellow-500'],
  colors['light-orange'],
  colors['accent-500'],
  colors['lagunex-brand-pink'],
];

const cutScraps = ({ count, aim }: Throw): Scrap[] =>
  Array.from({ length: count }, (_, id) => ({
    id,
    color: COLORS[id % COLORS.length] ?? colors['accent-400'],
    isRound: id % 4 === 0,
    ...aim(id),
  }));

type FlightProps = { scrap: Scrap; clock: SharedValue<number>; width: number; height: number };

function Flight({ scrap, clock, width, height }: FlightProps) {
  const { startX, endX, startY, rise, fall, sway, turns } = scrap;

  const flight = useAnimatedStyle(() => {
    const time = clock.get();
    // The air soon stops its way across, and then it only flutters down.
    const x = startX + (endX - startX) * (1 - (1 - time) ** 5) + sway * Math.sin(time * 9);
    const y = startY - rise * (1 - (1 - time) ** 6) + fall * time ** 2;
    return {
      opacity: time === 0 ? 0 : Math.min(1, (1 - time) * 4),
      transform: [
        { translateX: x * width },
        { translateY: y * height },
        // In degrees: Android crashes on a "turn".
        { rotateZ: `${turns * time * 360}deg` },
        { rotateX: `${turns * time * 720}deg` },
      ],
    };
  });

  return (
    <Animated.View
      style={[styles.scrap, scrap.isRound && styles.round, { backgroundColor: scrap.color }, flight]}
    />
  );
}

const styles = StyleSheet.create({
  air: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  scrap: { position: 'absolute', top: 0, left: 0, width: 8, height: 14, borderRadius: 2 },
  round: { width: 9, height: 9, borderRadius: 5 },
});
