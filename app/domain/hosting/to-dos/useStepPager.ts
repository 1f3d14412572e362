import { presets, useReducedMotion } from 'korvane';
import { type ReactElement, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { horizontalSpacing } from '@/components';
import { usePager } from '@/components/pager/usePager';

export const CARD_GAP = presets[4];

export type StepPager = ReturnType<typeof useStepPager>;

/** The row's place and the arrows that move it. Whatever has moved the row, its place is where it comes to rest. */
export function useStepPager(count: number) {
  const { width } = useWindowDimensions();
  // The next card peeks in.
  const cardWidth = 0.75 * (width - 2 * horizontalSpacing.midLarge);
  const interval = cardWidth + CARD_GAP;

  const isCalm = useReducedMotion();
  const [place, setPlace] = useState(0);
  const { list, listProps } = usePager<ReactElement>({
    interval,
    onRest: (offset) => setPlace(Math.round(offset / interval)),
  });

  const last = Math.max(0, count - 1);
  const index = Math.min(place, last);

  function turn(step: 1 | -1) {
    const next = Math.max(0, Math.min(index + step, last));
    setPlace(next);
    list.current?.scrollToOffset({ offset: next * interval, animated: !isCalm });
  }

  return { list, listProps, cardWidth, isFirst: index === 0, isLast: index === last, turn };
}
