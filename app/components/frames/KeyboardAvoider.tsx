import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardMetrics, View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  enabled: boolean;
  /** Added to the room that is made: negative for padding that the keyboard may cover. */
  offset?: number;
};

/**
 * Pads its bottom by as much as the keyboard covers of it; a scroll view inside then keeps its focused field
 * in sight. React Native's own view measures against its parent, and so is wrong below a banner or a header.
 */
export function KeyboardAvoider({ enabled, offset = 0, style, ...rest }: Props) {
  const ref = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    if (!enabled) return;
    const avoid = ({ screenY }: KeyboardMetrics) =>
      ref.current?.measure((_x, _y, _width, height, _pageX, pageY) => setCovered(pageY + height - screenY));

    // A keyboard that stays up from the step before does not announce itself again.
    const standing = Keyboard.isVisible() && Keyboard.metrics();
    if (standing) avoid(standing);

    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => avoid(endCoordinates)),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      setCovered(0);
    };
  }, [enabled]);

  return (
    <View
      ref={ref}
      collapsable={false}
      {...rest}
      style={[style, { paddingBottom: Math.max(0, covered + offset) }]}
    />
  );
}
