/*
 * Pages with the list's own snapping, and tells the watcher when a drag starts, ends or loses its
 * momentum.
 */
import type { UsePagerInput } from './PagerInput';

export const usePagerInput: UsePagerInput = (_list, interval, watcher) => ({
  snapToInterval: interval,
  decelerationRate: 'fast',
  disableIntervalMomentum: true,
  onScrollBeginDrag: () => watcher.hold(),
  onScrollEndDrag: () => watcher.release(),
  onMomentumScrollEnd: ({ nativeEvent }) => watcher.settle(nativeEvent.contentOffset.x),
});
