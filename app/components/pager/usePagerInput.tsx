/*
 * Attaches browser paging to the list's scroll element and gives its cells the styles to snap by.
 */
import { useEffect } from 'react';
import { type CellRendererProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { attachPaging } from './browserPaging';
import type { UsePagerInput } from './PagerInput';

/** A browser's list knows neither snap intervals nor momentum, and a mouse cannot drag it. */
export const usePagerInput: UsePagerInput = (list, interval, watcher) => {
  // The returned undoing runs before a new interval attaches, so listeners never double. At
  // interval 0 there is no page to divide by.
  useEffect(() => {
    const scroller = list.current?.getScrollableNode();
    if (scroller && interval > 0) return attachPaging(scroller, interval, watcher);
  }, [list, interval, watcher]);

  return { CellRendererComponent: SnappingCell };
};

/**
 * `onLayout` must be passed on, as the list measures its cells through it.
 */
function SnappingCell({ style, onLayout, children }: CellRendererProps<unknown>) {
  return (
    <View style={[style, styles.cell]} onLayout={onLayout}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { scrollSnapAlign: 'start', scrollSnapStop: 'always', userSelect: 'none' } as ViewStyle,
});
