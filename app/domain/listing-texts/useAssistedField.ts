import { type Ref, useImperativeHandle } from 'react';
import type { InputProps } from '@/components/form/InputProps';
import { useField } from '@/components/form/useField';
import type { RewriteHandle } from './RewriteHandle';
import { type SuggestedTextProps, type TextLimits, useSuggestedText } from './useSuggestedText';

export type AssistedFieldProps = SuggestedTextProps &
  Pick<InputProps, 'onBlur' | 'onFocus'> & { ref?: Ref<RewriteHandle> };

type Kind = TextLimits & { label: string; longest: number };

/** What the fields share that the assistant fills in: the text, and the props of their box, input and foot. */
export function useAssistedField(
  { ref, onBlur, onFocus, ...props }: AssistedFieldProps,
  { label, longest, ...limits }: Kind,
) {
  const text = useSuggestedText(props, limits);
  // The phone would cut a stored text that is longer.
  const maxLength = Math.max(longest, props.savedValue?.length ?? 0);
  const { isFocused, inputProps, focusInput } = useField({ onBlur, onFocus }, { label });
  useImperativeHandle(ref, () => ({ rewrite: text.rewrite }));

  return {
    text,
    showsRewrite: isFocused && text.canRewrite,
    boxProps: { hasRing: isFocused, onPress: focusInput },
    inputProps: {
      ...inputProps,
      value: text.value,
      written: text.written,
      isTyping: text.isTyping,
      onChangeText: text.write,
      maxLength,
    },
    footProps: { charactersLeft: maxLength - text.written.length, onBringBack: text.bringBack },
  };
}
