/*
 * Holds the active index of a snapping list: a scroll that comes to rest derives it from the
 * offset, while scrollToCard sets offset and index together.
 */
import { useReducedMotion } from 'korvane';
import { useState } from 'react';
import { usePager } from '@/components/pager/usePager';

type Options = { itemCount: number; snapInterval: number };

/** Keeps the carousel and its dots on the same card. */
export function usePoolPassesSelectionDots<Item>({ itemCount, snapInterval }: Options) {
  const [index, setIndex] = useState(0);
  const isCalm = useReducedMotion();
  // Without items the upper bound is 0, not -1.
  const clamp = (each: number) => Math.min(Math.max(each, 0), Math.max(0, itemCount - 1));

  const { list, listProps } = usePager<Item>({
    interval: snapInterval,
    // At an interval of 370, an offset of 700 gives 1.89, so index 2.
    onRest: (offset) => setIndex(clamp(Math.round(offset / snapInterval))),
  });

  function scrollToCard(next: number) {
    if (next < 0 || next >= itemCount) return;
    list.current?.scrollToOffset({ offset: next * snapInterval, animated: !isCalm });
    setIndex(next);
  }

  // Clamped again because the list can shrink after the index was stored: 2 becomes 1 once two
  // items remain.
  return { activeIndex: clamp(index), cardsScrollRef: list, cardsScrollProps: listProps, scrollToCard };
}
