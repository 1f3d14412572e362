import { useRef } from 'react';
import { Keyboard, TextInput } from 'react-native';

/**
 * A number box reports what was typed when it is left, and on a phone a press elsewhere does not leave it.
 * `leaveField` does, and acts after that report; `onBlur` belongs to what holds the box.
 */
export function useLeaveField() {
  const waiting = useRef<() => void>(undefined);

  return {
    leaveField(act: () => void) {
      // Asked in this order, because browsers know no focused input, nor a keyboard.
      if (!Keyboard.isVisible() || !TextInput.State.currentlyFocusedInput()) return act();
      waiting.current = act;
      Keyboard.dismiss();
    },
    onBlur() {
      const act = waiting.current;
      waiting.current = undefined;
      act?.();
    },
  };
}
