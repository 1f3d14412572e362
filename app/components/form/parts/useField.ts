import { useCallback, useId, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { InputProps } from './InputProps';

type Words = { label?: string; error?: string };

/** Ties an input to its box, its label and its error. `inputProps` go on the input after the caller's. */
export function useField(
  { ref, editable, onFocus, onBlur, accessibilityLabel, accessibilityHint }: InputProps,
  { label, error }: Words = {},
) {
  const input = useRef<TextInput>(null);
  const attach = useCallback(
    (instance: TextInput | null) => {
      input.current = instance;
      fillRef(ref, instance);
    },
    [ref],
  );
  const [isFocused, setIsFocused] = useState(false);
  const errorId = useId();

  const inputProps: InputProps = {
    ref: attach,
    accessibilityLabel: accessibilityLabel ?? (label || undefined),
    // Android has no invalid state, but reads the hint; a browser knows no hint.
    accessibilityHint: error || accessibilityHint,
    ...(error && { 'aria-invalid': true, 'aria-describedby': errorId }),
    onFocus(event) {
      onFocus?.(event);
      setIsFocused(true);
    },
    onBlur(event) {
      onBlur?.(event);
      setIsFocused(false);
    },
  };

  return {
    isFocused,
    inputProps,
    focusInput: editable === false ? undefined : () => input.current?.focus(),
    errorId,
  };
}

function fillRef(ref: InputProps['ref'], instance: TextInput | null) {
  if (typeof ref === 'function') ref(instance);
  else if (ref) ref.current = instance;
}
