import { useReducedMotion } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** How much of the tab before the open one stays in sight. */
const GLIMPSE = 48;

/** Brings the open tab of a strip into sight, which may lie beyond its edge. */
export function useTabStrip<Tab extends string>(open: Tab) {
  const strip = useRef<ScrollView>(null);
  const starts = useRef<Partial<Record<Tab, number>>>({});
  const animated = !useReducedMotion();

  const show = (start = 0) => strip.current?.scrollTo({ x: Math.max(0, start - GLIMPSE), animated });
  const follow = useEffectEvent((tab: Tab) => show(starts.current[tab]));
  useEffect(() => follow(open), [open]);

  return {
    strip,
    /** Each tab needs this as its `onLayout`. */
    handleLayout: (tab: Tab) => (event: LayoutChangeEvent) => {
      const start = event.nativeEvent.layout.x;
      starts.current[tab] = start;
      // A layout that comes later can push the open tab past the edge.
      if (tab === open) show(start);
    },
  };
}
