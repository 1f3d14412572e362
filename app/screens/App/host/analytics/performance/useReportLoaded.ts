import { useEffect, useEffectEvent } from 'react';

export type OnDataLoaded = (isLoaded: boolean) => void;

/** Tells a page whether one of its blocks has come to an end, good or bad. */
export function useReportLoaded(isLoaded: boolean, onDataLoaded?: OnDataLoaded) {
  const report = useEffectEvent((value: boolean) => onDataLoaded?.(value));
  useEffect(() => report(isLoaded), [isLoaded]);
}
