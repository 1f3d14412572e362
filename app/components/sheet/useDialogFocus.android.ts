import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { UseDialogFocus } from './DialogFocus';
import { focusDialog } from './focusDialog';
import { useOpenSheets } from './openSheets';

// Android turns Escape into a press of the back button by itself.
export const useDialogFocus: UseDialogFocus = (dialog, { isOpen, isHidden }) => {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const hasFocus = useRef(false);
  const isCovered = useIsCovered(isOpen && !isHidden);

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

/** Whether another modal sheet lies over this one. */
function useIsCovered(isUp: boolean) {
  const [sheet] = useState(() => Symbol('sheet'));
  // An inline sheet is a part of its screen.
  const isModal = use(NavigationContext) === undefined;

  useEffect(() => {
    if (!isUp || !isModal) return;
    useOpenSheets.setState(({ sheets }) => ({ sheets: [...sheets, sheet] }));
    return () =>
      useOpenSheets.setState(({ sheets }) => ({ sheets: sheets.filter((other) => other !== sheet) }));
  }, [sheet, isUp, isModal]);

  return useOpenSheets(({ sheets }) => sheets.includes(sheet) && sheets.at(-1) !== sheet);
}
