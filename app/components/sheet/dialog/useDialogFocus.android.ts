import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import type { UseDialogFocus } from './DialogFocus';
import { focusDialog } from './focusDialog';

// Android turns Escape into a press of the back button by itself.
export const useDialogFocus: UseDialogFocus = (dialog, { isOpen, isHidden, isCovered }) => {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const hasFocus = useRef(false);

  useEffect(() => {
    if (!isOpen) return;
    // A keyboard left up by the screen behind would cover the sheet, and ours must not outlast it.
    if (!hasFocus.current) Keyboard.dismiss();
    focusDialog(dialog.current);
    return () => {
      if (hasFocus.current) Keyboard.dismiss();
    };
  }, [dialog, isOpen]);

  // The library makes room for the keyboard only for fields that report to it. This reports for them all.
  const reportField = (target: number | undefined) => {
    hasFocus.current = target !== undefined;
    animatedKeyboardState.set({ ...animatedKeyboardState.get(), target });
  };

  return {
    'aria-hidden': isHidden || isCovered,
    onFocus: ({ nativeEvent }) => reportField(nativeEvent.target),
    onBlur: () => reportField(undefined),
  };
};
