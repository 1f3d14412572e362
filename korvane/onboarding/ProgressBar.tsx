/*
 * Draws progress either as a row of separate steps or as one continuous bar with a percentage.
 * Both forms turn their props into levels from 0 to 1 and hand each to a `ProgressFill`, which
 * alone decides whether the width moves or jumps. The accessible text is worked out beside the
 * levels, from the same states or the same clamped value. The steps also measure their own width,
 * since the gap between them depends on it.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';
import { clampProgress, describeProgress } from '../controls/describeProgress';
import { useReducedMotion } from '../motion/useReducedMotion';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { calculateGap, getStepStates, ProgressStepState } from './progressSteps';

export const ProgressBarVariant = { STEPS: 'steps', PERCENTAGE: 'percentage' } as const;

export type ProgressBarVariant = (typeof ProgressBarVariant)[keyof typeof ProgressBarVariant];

type Look = {
  /** Takes what the rest of its row leaves, instead of the full width. */
  fillRemainingWidth?: boolean;
  animateChange?: boolean;
  height?: number;
  testID?: string;
};

type StepsProps = Look & {
  totalSteps?: number;
  /** From 1. */
  currentStep?: number;
  /** One a step, in place of those that `currentStep` gives. */
  stepStates?: readonly ProgressStepState[];
  /** Lets the host see the step before fill up, as the screen opens. */
  animateOnMount?: boolean;
};

type PercentageProps = Look & {
  /** In percent. */
  value?: number;
  /** Writes the percentage under the bar, too. */
  showPercentage?: boolean;
};

/**
 * An intersection, not a choice between the two: props of the other form are accepted by the types
 * and simply not read.
 */
export type ProgressBarProps = { variant?: ProgressBarVariant } & StepsProps & PercentageProps;

/**
 * Steps and percentage are separate components, so changing `variant` mounts the other one afresh,
 * and its fills go through their first drawing again.
 */
export function ProgressBar({ variant = ProgressBarVariant.STEPS, ...rest }: ProgressBarProps) {
  return variant === ProgressBarVariant.STEPS ? <Steps {...rest} /> : <Percentage {...rest} />;
}

function Steps({
  totalSteps,
  currentStep,
  stepStates,
  animateOnMount,
  animateChange,
  fillRemainingWidth,
  height = 4,
  testID,
}: StepsProps) {
  // The window is near enough for a first drawing that doesn't jump.
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  // Stays below the hook, which must run on every render. A `currentStep` of 0 is valid and leaves
  // all steps empty; only a missing one draws nothing.
  if (!totalSteps || currentStep === undefined) return null;

  const states = stepStates ?? getStepStates(totalSteps, currentStep);
  // Counted from the states instead of `currentStep`, so step 5 of 2 reads as 2 of 2, and given
  // `stepStates` set both numbers.
  const done = states.filter((state) => state === ProgressStepState.COMPLETE).length;

  return (
    <View
      {...describeProgress(done, states.length)}
      aria-valuetext={`${done} of ${states.length} steps complete`}
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.steps, { gap: calculateGap(width) }, fillRemainingWidth ? styles.rest : styles.full]}
    >
      {states.map((state, index) => {
        const level = state === ProgressStepState.COMPLETE ? 1 : 0;
        // The step before the current one shares the active track colour, which shows for as long
        // as its fill is still growing.
        const isNear = state === ProgressStepState.ACTIVE || index + 1 === currentStep - 1;
        // At step 4, steps 1 and 2 open full, while step 3 starts at 0 and fills up. With
        // `animateChange` alone none of them opens full, so every complete step grows from 0.
        const wasFull = animateOnMount && index + 1 < currentStep - 1;

        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place.
            key={index}
            testID={testID && `${testID}-step-${index}`}
            style={[styles.track, styles.step, { height }, isNear && styles.near]}
          >
            <ProgressFill
              level={level}
              initialLevel={wasFull ? level : 0}
              animateFirst={animateOnMount || animateChange}
              animateChange={animateChange}
              testID={testID && `${testID}-step-${index}-fill`}
            />
          </View>
        );
      })}
    </View>
  );
}

function Percentage({
  value = 0,
  showPercentage,
  animateChange,
  fillRemainingWidth,
  height = 12,
  testID,
}: PercentageProps) {
  const share = clampProgress(value);
  // Only the text and the announced value are rounded; the fill keeps the exact share. From 99.5
  // on the text says 100% and gains its exclamation mark, a little before the bar is full.
  const rounded = Math.round(share);
  const text = `${rounded}% complete${rounded === 100 ? '!' : ''}`;

  return (
    <View style={[styles.percentage, fillRemainingWidth ? styles.rest : styles.full]}>
      <View
        {...describeProgress(rounded)}
        aria-valuetext={text}
        testID={testID}
        style={[styles.track, { height }]}
      >
        <ProgressFill level={share / 100} animateChange={animateChange} testID={testID && `${testID}-fill`} />
      </View>
      {showPercentage && (
        <Typography aria-hidden size="lg" color="accent-500" testID={testID && `${testID}-text`}>
          {text}
        </Typography>
      )}
    </View>
  );
}

const FILL_MS = 400;

type ProgressFillProps = {
  /** From 0 to 1, as a share of the track around it. */
  level: number;
  animateFirst?: boolean;
  /** Where the first move begins, if that is animated. */
  initialLevel?: number;
  animateChange?: boolean;
  testID?: string;
};

function ProgressFill({
  level,
  animateFirst = false,
  initialLevel = 0,
  animateChange = false,
  testID,
}: ProgressFillProps) {
  // Created once and kept across renders. Without a first animation it starts at its goal, so the
  // first frame is already right.
  const [shown] = useState(() => new Animated.Value(animateFirst ? initialLevel : level));
  const isFirst = useRef(true);
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    // The first run obeys `animateFirst` and later runs `animateChange`. Reduced motion overrules
    // both.
    const isAnimated = !reducedMotion && (isFirst.current ? animateFirst : animateChange);
    isFirst.current = false;
    if (!isAnimated) {
      shown.setValue(level);
      return;
    }
    // The native driver can't animate `width`, a layout property, so this runs in JavaScript.
    const move = Animated.timing(shown, { toValue: level, duration: FILL_MS, useNativeDriver: false });
    move.start();
    // Stops the old move before the next effect starts, so two never drive the same value. A new
    // level sets out from wherever the fill has got to.
    return () => move.stop();
  }, [shown, level, animateFirst, animateChange, reducedMotion]);

  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });

  return <Animated.View testID={testID} style={[styles.fill, { width }]} />;
}

const styles = StyleSheet.create({
  full: { width: '100%' },
  rest: { flex: 1 },
  steps: { flexDirection: 'row' },
  percentage: { gap: presets[2] },
  track: { borderRadius: radius.full, overflow: 'hidden', backgroundColor: colors['neutralLight-300'] },
  step: { flex: 1 },
  near: { backgroundColor: colors['neutralLight-500'] },
  fill: { height: '100%', borderRadius: radius.full, backgroundColor: colors['background-accent'] },
});
