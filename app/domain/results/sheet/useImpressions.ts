import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';

type Options<Row> = {
  /** The cards can be seen: they have arrived, and the sheet is not lowered. */
  isInSight: boolean;
  /** How long the list must rest. */
  calmMs: number;
  /** How much of a row must lie in the list, of 1. */
  leastShare: number;
  onSeen(row: Row): void;
};

/**
 * Reports the rows that lie in the list when it comes to rest; returns its scroll listener. The list's own reports go
 * by index, so they miss new results in old places, and know nothing of a lowered sheet.
 */
export function useImpressions<Row>(list: RefObject<FlashListRef<Row> | null>, options: Options<Row>) {
  const { isInSight, calmMs, leastShare, onSeen } = options;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function report() {
    if (list.current) seenRowsOf(list.current, leastShare).forEach(onSeen);
  }

  function reportWhenCalm() {
    clearTimeout(timer.current);
    if (isInSight) timer.current = setTimeout(report, calmMs);
  }

  const onSight = useEffectEvent(reportWhenCalm);
  useEffect(() => {
    if (isInSight) onSight();
    return () => clearTimeout(timer.current);
  }, [isInSight]);

  return reportWhenCalm;
}

function seenRowsOf<Row>(list: FlashListRef<Row>, leastShare: number) {
  const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  const bottom = top + list.getWindowSize().height;
  return (list.props.data ?? []).filter((_, index) => {
    const layout = list.getLayout(index);
    if (!layout) return false;
    const shown = Math.min(layout.y + layout.height, bottom) - Math.max(layout.y, top);
    // Less a point, which sums of fractions can lose.
    return shown > 0 && shown > layout.height * leastShare - 1;
  });
}
