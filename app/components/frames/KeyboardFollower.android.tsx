import { type ComponentProps, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { KeyboardProvider, useGenericKeyboardHandler } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { KeyboardAvoider } from './KeyboardAvoider';
import { useKeyboardCover } from './useKeyboardCover';

type Props = Omit<ComponentProps<typeof KeyboardAvoider>, 'enabled'>;

/** Longer than the keyboard takes to come or go. */
const SETTLED_MS = 500;

/** The provider stands here and not around the app: it listens to the window only while such a view is on it. */
export const KeyboardFollower = (props: Props) => (
  <KeyboardProvider>
    <Follower {...props} />
  </KeyboardProvider>
);

function Follower({ offset = 0, style, ...rest }: Props) {
  const ref = useRef<View>(null);
  const height = useSharedValue(0);

  useGenericKeyboardHandler(
    {
      onMove(event) {
        'worklet';
        height.set(event.height);
      },
      // A keyboard that only changes its size comes to its end at once.
      onEnd(event) {
        'worklet';
        height.set(event.height);
      },
    },
    [],
  );

  // The system can move the keyboard without a single frame, as behind another app.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useKeyboardCover(ref, true, (covered) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (covered > 0 !== height.get() > 0) height.set(withTiming(covered));
    }, SETTLED_MS);
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const room = useAnimatedStyle(() => ({ paddingBottom: Math.max(0, height.get() + offset) }));
  return <Animated.View ref={ref} collapsable={false} {...rest} style={[style, room]} />;
}
