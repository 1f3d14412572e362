import { useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { useKeyboardCover } from './useKeyboardCover';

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
  useKeyboardCover(ref, enabled, setCovered);
  if (!enabled && covered !== 0) setCovered(0);

  return (
    <View
      ref={ref}
      collapsable={false}
      {...rest}
      style={[style, { paddingBottom: Math.max(0, covered + offset) }]}
    />
  );
}
