/*
 * Draws a linear gradient at an angle given in degrees, either behind children or, in the
 * childless form, with optional `locations` for its colours. Both components pass their fill
 * through `toLinearProps`, which turns the angle into a start and an end point.
 */
import { LinearGradient } from 'korvane';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type LinearProps = ComponentProps<typeof LinearGradient>;

type Fill = Pick<LinearProps, 'colors'> & {
  /** In degrees, clockwise: at 0 the first colour lies at the bottom, at 90 on the left. */
  angle?: number;
  /** In place of the full height that it takes otherwise. */
  overrideStyle?: StyleProp<ViewStyle>;
};

type GradientProps = Fill & { children?: ReactNode };
type ChildlessGradientProps = Fill & Pick<LinearProps, 'locations'>;

export function Gradient({ children, ...fill }: GradientProps) {
  return <LinearGradient {...toLinearProps(fill)}>{children}</LinearGradient>;
}

export function ChildlessGradient({ locations, ...fill }: ChildlessGradientProps) {
  return <LinearGradient {...toLinearProps(fill)} locations={locations} />;
}

function toLinearProps({ colors, angle = 0, overrideStyle }: Fill): LinearProps {
  const radians = (angle * Math.PI) / 180;
  // Half the line's reach to each side of the centre, as y grows downwards. At 90 it runs from (0,
  // 0.5) to (1, 0.5); at 45 from about (0.15, 0.85) to (0.85, 0.15).
  const right = Math.sin(radians) / 2;
  const up = Math.cos(radians) / 2;

  return {
    colors,
    start: { x: 0.5 - right, y: 0.5 + up },
    end: { x: 0.5 + right, y: 0.5 - up },
    style: overrideStyle ?? styles.fullHeight,
  };
}

const styles = StyleSheet.create({
  fullHeight: { height: '100%', marginTop: 0, paddingTop: 0 },
});
