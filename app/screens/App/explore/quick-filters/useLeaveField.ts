import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isFieldFocused } from './isFieldFocused';

/**
 * A number box reports what was typed when it is left, and on a phone a press elsewhere does not leave it.
 * `leaveField` does, and acts after that report. The two handlers belong to what holds the box.
 */
export function useLeaveField() {
  const waiting = useRef<() => void>(undefined);
  const [isTyping, setIsTyping] = useState(false);

  return {
    isTyping,
    leaveField(act: () => void) {
      if (!Keyboard.isVisible() || !isFieldFocused()) return act();
      waiting.current = act;
      Keyboard.dismiss();
    },
    onFocus: () => setIsTyping(isFieldFocused()),
    onBlur() {
      setIsTyping(false);
      const act = waiting.current;
      waiting.current = undefined;
      act?.();
    },
  };
}
