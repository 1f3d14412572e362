import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewProps, TextInput, type View } from 'react-native';
import { useEnclosingSheet } from './useEnclosingSheet';

export type ScreenScrollHandle = {
  scrollToPosition(x: number, y: number, animated?: boolean): void;
  scrollToEnd(animated?: boolean): void;
};

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  /** Whether a field that takes the focus is scrolled into sight. */
  enableAutomaticScroll?: boolean;
  /** Room to show under the focused field. It adds up with `extraScrollHeight`. */
  extraHeight?: number;
  extraScrollHeight?: number;
};

type Props = KeyboardAwareScrollViewProps & { ref?: Ref<ScrollView>; handleRef?: Ref<ScreenScrollHandle> };

/** The scrolling body of every frame. Inside a `KeyboardAvoider`, it keeps the focused field in sight. */
export function ScrollBody({
  ref,
  handleRef,
  enableAutomaticScroll = true,
  extraHeight = 0,
  extraScrollHeight = 0,
  bounces = true,
  ...rest
}: Props) {
  const { isInSheet, sheetFitsContent } = useEnclosingSheet();
  const scroll = useRef<ScrollView>(null);
  const clearance = enableAutomaticScroll ? extraHeight + extraScrollHeight : 0;
  const clearanceProps = useFieldClearance(scroll, clearance, rest);

  useImperativeHandle(ref, () => scroll.current as ScrollView, []);
  useImperativeHandle(
    handleRef,
    () => ({
      scrollToPosition: (x, y, animated = true) => scroll.current?.scrollTo({ x, y, animated }),
      scrollToEnd: (animated = true) => scroll.current?.scrollToEnd({ animated }),
    }),
    [],
  );

  // The sheet's scroll view shares a drag with the sheet, but would also set the height of one that has none.
  const Scroll =
    isInSheet && !sheetFitsContent ? (BottomSheetScrollView as unknown as typeof ScrollView) : ScrollView;

  return (
    <Scroll
      ref={scroll}
      bounces={bounces}
      overScrollMode={bounces ? 'auto' : 'never'}
      keyboardShouldPersistTaps="handled"
      scrollsChildToFocus={enableAutomaticScroll}
      {...rest}
      {...clearanceProps}
    />
  );
}

/** How much a field's label takes up above it. */
const LABEL_HEIGHT = 36;

/**
 * Android scrolls a focused field only just into sight. The props returned here scroll on until `clearance`
 * points show under it, but never so far that its top or its label is lost.
 */
function useFieldClearance(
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
