import { type RefObject, useRef } from 'react';
import { Keyboard, type ScrollView, type ScrollViewProps, TextInput, type View } from 'react-native';

/** Of a field, which stands above it. */
const LABEL_HEIGHT = 36;

/**
 * Android scrolls a focused field only just into sight. The props returned here scroll on until `clearance`
 * points show under it, but never so far that its top or its label is lost.
 */
export function useFieldClearance(
  scroll: RefObject<ScrollView | null>,
  clearance: number,
  own: ScrollViewProps,
): ScrollViewProps {
  const content = useRef<View>(null);
  const viewport = useRef({ top: 0, height: 0, hasFocus: false });

  const reveal = () => {
    if (!viewport.current.hasFocus || !Keyboard.isVisible() || !content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, top, _width, height) => {
      const y = Math.min(top - LABEL_HEIGHT, top + height + clearance - viewport.current.height);
      if (y > viewport.current.top) scroll.current?.scrollTo({ y });
    });
  };

  if (clearance <= 0) return {};
  return {
    innerViewRef: content as RefObject<View>,
    onScroll(event) {
      viewport.current.top = event.nativeEvent.contentOffset.y;
      own.onScroll?.(event);
    },
    // The keyboard shows here as a lower viewport.
    onLayout(event) {
      viewport.current.height = event.nativeEvent.layout.height;
      reveal();
      own.onLayout?.(event);
    },
    onFocus(event) {
      viewport.current.hasFocus = true;
      reveal();
      own.onFocus?.(event);
    },
    onBlur(event) {
      viewport.current.hasFocus = false;
      own.onBlur?.(event);
    },
  };
}
