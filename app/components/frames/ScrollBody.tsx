import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useEnclosingSheet } from './useEnclosingSheet';
import { useFieldClearance } from './useFieldClearance';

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
