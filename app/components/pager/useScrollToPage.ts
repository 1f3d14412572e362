import { type RefObject, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

const RETRY_MS = 100;

/** Keeps a list scrolled to `page`, if there is one. Returns the list's `onScrollToIndexFailed`. */
export function useScrollToPage(
  list: RefObject<Pick<FlatList, 'scrollToIndex'> | null>,
  page: number | undefined,
  count: number,
  viewOffset: number,
) {
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (page !== undefined && page >= 0 && page < count) {
      list.current?.scrollToIndex({ index: page, animated: true, viewOffset });
    }
    // A late retry would undo a newer choice, or ask for a page that has gone.
    return () => clearTimeout(retry.current);
  }, [list, page, count, viewOffset]);

  return ({ index }: { index: number }) => {
    clearTimeout(retry.current);
    retry.current = setTimeout(
      () => list.current?.scrollToIndex({ index, animated: false, viewOffset: horizontalSpacing.midLarge }),
      RETRY_MS,
    );
  };
}
