import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** What a panel of a filter is given. */
export type PanelProps<Value> = {
  value: Value;
  /** Given only the fields that changed: the filter makes the record whole. */
  onChange(change: Partial<Value>): void;
  /** The filter's own, to which the panel appends the names of its controls. */
  testID?: string;
};

// `inert` takes a panel out of the browser's Tab order.
const OUT_OF_REACH = { 'aria-hidden': true, inert: true };

type Props<Mode extends string> = {
  mode: Mode;
  panels: Record<Mode, ReactNode>;
};

/** Shows one panel in the room of the tallest, so that the sheet around it stays still when the mode changes. */
export function ModePanels<Mode extends string>({ mode, panels }: Props<Mode>) {
  const [heights, setHeights] = useState<Record<string, number>>({});
  const minHeight = Math.max(0, ...Object.values(heights)) || undefined;

  function remember(panel: string, height: number) {
    if (height <= 0) return;
    setHeights((known) => (known[panel] === height ? known : { ...known, [panel]: height }));
  }

  return (
    <View style={{ minHeight }}>
      {Object.entries<ReactNode>(panels).map(([panel, content]) => (
        <View
          key={panel}
          {...(panel !== mode && OUT_OF_REACH)}
          onLayout={({ nativeEvent }) => remember(panel, nativeEvent.layout.height)}
          style={panel !== mode && styles.hidden}
        >
          {content}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: -1, opacity: 0, pointerEvents: 'none' },
});
