import { type BottomSheetScrollViewMethods, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedFlag } from '@/components/sheet/base/useAnimatedFlag';
import { useIsRaised } from '@/components/sheet/base/useIsRaised';
import { SheetStartContext } from '@/components/sheet/parts/useSheetStep';
import { backButton } from '@/platform/backButton';
import { useOpenSheets } from './openSheets';
import { useDialogFocus } from './useDialogFocus';

type Props = {
  label?: string | null;
  /** The index at which the sheet rests: -1, or 0 for one that peeks. */
  restIndex?: number;
  /** For content that stays mounted at rest, where nobody should reach it. */
  hidesAtRest?: boolean;
  /** Without it, the sheet leaves the back button and Escape alone. */
  onRequestClose?(): void;
  /** Called when the dialog is drawn, before it can move. What it returns runs when the dialog is taken down. */
  onDraw?(): () => void;
  children: ReactNode;
};

/** Makes a sheet's content a dialog while it is raised: for the back button, keyboards and screen readers. */
export function SheetDialog({
  label,
  restIndex = -1,
  hidesAtRest = false,
  onRequestClose,
  onDraw,
  children,
}: Props) {
  const ref = useRef<View>(null);
  const scroll = useRef<BottomSheetScrollViewMethods>(null);
  const screen = use(NavigationContext);
  const { animatedIndex, animatedAnimationState } = useBottomSheetInternal();
  const isRaised = useIsRaised(animatedIndex, restIndex);
  const isBoundForClosed = useAnimatedFlag(() => {
    'worklet';
    return animatedAnimationState.get().nextIndex === -1;
  });
  // Otherwise the button that sent the sheet away could do its work a second time.
  const isLeaving = isRaised && isBoundForClosed;
  const isHidden = isLeaving || (hidesAtRest && !isRaised);
  const isCovered = useIsCovered(isRaised && !isHidden);
  const takesBack = isRaised && onRequestClose !== undefined;

  const handleDraw = useEffectEvent(() => onDraw?.());
  useLayoutEffect(() => handleDraw(), []);

  const handleBack = useEffectEvent(() => {
    // An inline sheet may have been left open under another screen.
    if (screen?.isFocused() === false) return false;
    onRequestClose?.();
    return true;
  });
  useEffect(() => (takesBack ? backButton.onPress(() => handleBack()) : undefined), [takesBack]);

  const focusProps = useDialogFocus(ref, {
    isOpen: isRaised,
    isHidden,
    isCovered,
    onEscape: onRequestClose,
  });

  return (
    <View
      ref={ref}
      role="dialog"
      aria-modal={isRaised}
      aria-label={label ?? undefined}
      aria-hidden={isHidden}
      collapsable={false}
      {...focusProps}
      style={[styles.dialog, isLeaving && styles.leaving]}
    >
      <SheetStartContext value={{ dialog: ref, scroll }}>{children}</SheetStartContext>
    </View>
  );
}

/** Whether another modal sheet lies over this one, which counts as open while it is up. */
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

const styles = StyleSheet.create({
  dialog: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' },
  leaving: { pointerEvents: 'none' },
});
