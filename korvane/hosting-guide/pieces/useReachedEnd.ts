import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { presets } from '../../presets';

/** Only blank paper lies below the last lines. */
export const BLANK_END = presets[4];

/** Props for a scroll view. A page that fits the screen is at its end once both are laid out. */
export function useReachedEnd(onReachedEnd?: () => void) {
  const extent = useRef({ view: 0, content: 0, offset: 0, isAtEnd: false });

  const measure = (change: { view?: number; content?: number; offset?: number }) => {
    const { view, content, offset, isAtEnd: wasAtEnd } = Object.assign(extent.current, change);
    const isAtEnd = view > 0 && content > 0 && offset + view >= content - BLANK_END;
    extent.current.isAtEnd = isAtEnd;
    if (isAtEnd && !wasAtEnd) onReachedEnd?.();
  };

  return {
    scrollEventThrottle: 100,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ view: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      measure({ offset: nativeEvent.contentOffset.y }),
  };
}
