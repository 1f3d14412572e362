import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import { OuterFocusContext } from '@/core/navigation/useIsScreenFocused';
import { backButton } from '@/platform/backButton';

type Phase = 'gone' | 'coming' | 'called off' | 'shown' | 'leaving' | 'leaving to return';

/**
 * Lets an owner present and dismiss at any moment. The library's sheet never opens again once it was dismissed
 * while away, and loses a `present` that comes while it leaves; so what it cannot do yet waits here.
 */
export function usePresentation(
  sheet: RefObject<BottomSheetModal | null>,
  onRequestClose: (() => void) | undefined,
  /** A sheet in which somebody waits for news, or has to answer, stays when another screen opens. */
  mustStay: boolean,
) {
  const screen = use(NavigationContext);
  const isOuterFocused = use(OuterFocusContext);
  const phase = useRef<Phase>('gone');
  const isDrawn = useRef(false);
  // A moment after a sheet was taken back, the library dismisses it again: a sheet presented meanwhile would go.
  const hasEndToCome = useRef(false);
  // Still needed when the owner has left: its sheet may arrive after that.
  const presented = useRef<BottomSheetModal>(null);

  useEffect(
    () => () => {
      if (phase.current === 'coming') phase.current = 'called off';
      if (phase.current === 'leaving to return') phase.current = 'leaving';
    },
    [],
  );

  /** Before a sheet rises, only a second `dismiss` takes it away: the library lets the first one wait for its end. */
  const takeBack = () => {
    hasEndToCome.current = true;
    const asked = sheet.current ?? presented.current;
    asked?.dismiss();
    asked?.dismiss();
  };

  const callOff = () => {
    if (phase.current !== 'coming') return;
    phase.current = 'called off';
    if (isDrawn.current) takeBack();
  };

  const early = useEarlyClose(onRequestClose);

  const isLeaving = () => phase.current === 'leaving' || phase.current === 'leaving to return';

  const present = () => {
    if (isLeaving()) {
      phase.current = 'leaving to return';
      return;
    }
    if (phase.current !== 'shown') {
      phase.current = 'coming';
      // Without a sheet, nothing would ever release the back button.
      if (sheet.current) early.begin();
    }
    presented.current = sheet.current;
    sheet.current?.present();
  };

  const leaveBy = (move: 'dismiss' | 'close') => {
    if (phase.current === 'coming') callOff();
    else if (phase.current === 'leaving to return') phase.current = 'leaving';
    else if (phase.current === 'shown') {
      if (move === 'dismiss') phase.current = 'leaving';
      sheet.current?.[move]();
    }
  };

  // A link can open another screen over the sheet's own, which the sheet would cover.
  const leaveWithScreen = useEffectEvent(() => {
    if (phase.current === 'coming' || !mustStay) leaveBy('dismiss');
  });
  useEffect(() => screen?.addListener('blur', () => leaveWithScreen()), [screen]);
  useEffect(() => {
    if (!isOuterFocused) leaveWithScreen();
  }, [isOuterFocused]);

  return {
    present,
    dismiss: () => leaveBy('dismiss'),
    close: () => leaveBy('close'),
    isHere: () => isDrawn.current,
    isLeaving,

    noteDrawn() {
      isDrawn.current = true;
      if (phase.current === 'called off') takeBack();
      return () => {
        isDrawn.current = false;
      };
    },

    noteRising() {
      if (phase.current === 'coming' || phase.current === 'gone') phase.current = 'shown';
    },

    noteRisen() {
      hasEndToCome.current = false;
      early.end();
      if (phase.current === 'called off') phase.current = 'leaving';
      if (isLeaving()) presented.current?.dismiss();
    },

    /** Whether to tell the owner: not a second time, nor of a sheet that it has presented anew. */
    noteGone() {
      const before = phase.current;
      const isWanted = before === 'coming' || before === 'shown';
      const returns = before === 'leaving to return' || (isWanted && hasEndToCome.current);
      if (before !== 'called off') hasEndToCome.current = false;
      phase.current = 'gone';
      early.end();
      if (returns) present();
      return !returns && before !== 'gone';
    },
  };
}

/** Takes the back button while a sheet is still on its way: a press would leave the screen beneath. */
function useEarlyClose(onRequestClose?: () => void) {
  const stop = useRef<() => void>(null);

  const handleBack = useEffectEvent(() => {
    onRequestClose?.();
    return onRequestClose !== undefined;
  });

  const end = () => {
    stop.current?.();
    stop.current = null;
  };
  useEffect(() => () => stop.current?.(), []);

  return {
    begin() {
      end();
      stop.current = backButton.onPress(() => handleBack());
    },
    end,
  };
}
