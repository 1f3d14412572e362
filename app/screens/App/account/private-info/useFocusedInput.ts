import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Which of a screen's inputs has the focus. Each takes its share with `{...focusProps(name)}`. */
export function useFocusedInput<Name extends string>() {
  const [focusedInput, setFocusedInput] = useState<Name>();
  const isTyping = focusedInput !== undefined;

  // Android's back key closes the keyboard, but leaves the focus in the input.
  useEffect(() => {
    if (!isTyping) return;
    const subscription = Keyboard.addListener('keyboardDidHide', () => {
      Keyboard.dismiss();
      setFocusedInput(undefined);
    });
    return () => subscription.remove();
  }, [isTyping]);

  function focusProps(name: Name) {
    // The next input may have announced itself already.
    const leave = () => setFocusedInput((current) => (current === name ? undefined : current));
    return {
      hasFocus: focusedInput === name,
      onFocus: () => setFocusedInput(name),
      onBlur: leave,
      onEndEditing: leave,
    };
  }

  return { isTyping, focusProps };
}
