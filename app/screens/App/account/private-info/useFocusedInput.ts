import { useState } from 'react';

/** Which of a screen's inputs has the focus. Each takes its share with `{...focusProps(name)}`. */
export function useFocusedInput<Name extends string>() {
  const [focusedInput, setFocusedInput] = useState<Name>();
  const isTyping = focusedInput !== undefined;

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
