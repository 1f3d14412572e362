/*
 * Draws a row of equal segments with an indicator that glides to the active one. The choice
 * belongs to the owner: `onChange` goes down through the provider as `setActive`, and the
 * indicator moves only when a new `active` comes back.
 */
import { colors } from 'korvane';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { timing } from '@/components/theme/timing';
import { getIndicatorTranslateX } from './getIndicatorTranslateX';
import { type SegmentOptions, SwitchElement } from './SwitchElement';
import { AnimatedSwitchProvider } from './useAnimatedSwitch';
import { useGlide } from './useGlide';

const EASING = Easing.inOut(Easing.quad);
const CORNER = 50;

type AnimatedSwitchProps<Value extends string = string> = {
  /** Distinct texts: each is a segment's label and what it reports. */
  values: readonly Value[];
  /**
   * If it isn't among `values`, no indicator is drawn and no segment is active.
   */
  active: Value;
  width: number;
  height: number;
  onChange(value: Value): void;
  /** As a tab bar: a segment draws the `tabBarBadge` of the route that it is named after. */
  descriptors?: Record<string, { route: { name: string }; options: SegmentOptions }>;
  /** What the choice is about. */
  accessibilityLabel?: string;
  testID?: string;
};

export function AnimatedSwitch<Value extends string>({
  values,
  active,
  width,
  height,
  onChange,
  descriptors = {},
  ...rest
}: AnimatedSwitchProps<Value>) {
  // Called even when there is no indicator to draw, because a hook can't be skipped between
  // renders.
  const translateX = useGlide(getIndicatorTranslateX(active, values, width), timing.quick, EASING);
  // Four values give "25%" each, for the segments and the indicator alike, so the two line up.
  const segmentWidth = `${100 / values.length}%` as const;
  // Matched by route name further down, since the keys of `descriptors` need not be the names. A
  // value without a route gets no options.
  const routes = Object.values(descriptors);

  return (
    <AnimatedSwitchProvider value={{ setActive: onChange }}>
      <View {...rest} role="radiogroup" style={[styles.track, { width, height }]}>
        {values.includes(active) && (
          <Animated.View
            style={[styles.indicator, { width: segmentWidth, height, transform: [{ translateX }] }]}
          />
        )}
        {values.map((value) => (
          <SwitchElement
            key={value}
            value={value}
            width={segmentWidth}
            height={height}
            isActive={value === active}
            options={routes.find(({ route }) => route.name === value)?.options}
          />
        ))}
      </View>
    </AnimatedSwitchProvider>
  );
}

/**
 * The indicator is out of the flow, so it takes no room from the segments, and it comes before
 * them in the tree so that they are painted over it.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: CORNER, backgroundColor: colors['background-tertiary'] },
  indicator: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderWidth: 3,
    borderRadius: CORNER,
    borderColor: colors['border-subtle'],
    backgroundColor: colors['background-primary'],
  },
});
