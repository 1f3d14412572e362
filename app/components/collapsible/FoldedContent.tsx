import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

// `inert` takes what is folded away out of the browser's Tab order.
const OUT_OF_REACH = { 'aria-hidden': true, inert: true };

type Props = Pick<ViewProps, 'style' | 'children'> & {
  isOpen: boolean;
  /** Lifted out of the flow, the content keeps its natural height however low its container is. */
  isLifted: boolean;
  onHeight(height: number): void;
  ref?: Ref<View>;
};

/** What stands inside a container that folds: it tells its height, and can't be reached while closed. */
export function FoldedContent({ isOpen, isLifted, onHeight, style, ...rest }: Props) {
  return (
    <View
      {...rest}
      {...(!isOpen && OUT_OF_REACH)}
      collapsable={false}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[isLifted && styles.lifted, !isOpen && styles.untouchable, style]}
    />
  );
}

const styles = StyleSheet.create({
  lifted: { position: 'absolute', top: 0, left: 0, right: 0 },
  untouchable: { pointerEvents: 'none' },
});
