import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** For a page whose tabs stay at the top once its head has been scrolled away. */
export function useTabScroll() {
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const headHeight = useRef(0);

  return {
    scrollProps: {
      ref: scroll,
      scrollEventThrottle: 32,
      onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = event.nativeEvent.contentOffset.y;
      },
    },
    onHeadLayout(event: LayoutChangeEvent) {
      headHeight.current = event.nativeEvent.layout.height;
    },
    /** The next tab begins at its first row, with the head as it was. */
    beginTab() {
      if (offset.current > headHeight.current)
        scroll.current?.scrollTo({ y: headHeight.current, animated: false });
    },
    returnToTop() {
      scroll.current?.scrollTo({ y: 0, animated: false });
    },
  };
}
