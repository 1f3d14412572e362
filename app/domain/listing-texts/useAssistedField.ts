import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import type { InputProps } from '@/components/form/parts/InputProps';
import { useField } from '@/components/form/parts/useField';
import type { RewriteHandle } from './RewriteHandle';
import { useTextAutoTyping } from './useTextAutoTyping';

export type AssistedFieldProps = SuggestedTextProps &
  Pick<InputProps, 'onBlur' | 'onFocus'> & { ref?: Ref<RewriteHandle> };

type Kind = TextLimits & { label: string; longest: number };

/** What the fields for a title and a description share: the text, and the props of their box, input and foot. */
export function useAssistedField(
  { ref, onBlur, onFocus, ...props }: AssistedFieldProps,
  { label, longest, ...limits }: Kind,
) {
  const text = useSuggestedText(props, limits);
  // The phone would cut a text that is longer.
  const maxLength = Math.max(longest, props.savedValue?.length ?? 0, text.value.length);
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

type Suggestion = { value: string };

type SuggestedTextProps = {
  aiSuggestions?: readonly (Suggestion | null)[];
  /** What is stored on the listing. Without it, the field begins with the first suggestion. */
  savedValue?: string | null;
  isLoading?: boolean;
  /** Hears the whole text, also while it is still being written out. */
  onChange(value: string, isValid: boolean): void;
  /** Whether a Rewrite would show anything new. */
  onRewritableChange?(canRewrite: boolean): void;
};

type TextLimits = { shortest: number; getDurationMs(text: string): number };

type Choice =
  | { mode: 'initial' }
  | { mode: 'saved'; index: number }
  | { mode: 'manual'; text: string }
  | { mode: 'ai'; index: number };

/** The text of a field that the assistant fills in, until the host writes their own. */
function useSuggestedText(
  { aiSuggestions = [], savedValue, isLoading = false, onChange, onRewritableChange }: SuggestedTextProps,
  { shortest, getDurationMs }: TextLimits,
) {
  const suggestions = aiSuggestions.flatMap((suggestion) => suggestion?.value ?? []);
  const [choice, setChoice] = useState<Choice>({ mode: 'initial' });
  /** The host's own texts that a Rewrite has replaced, the latest last. */
  const [replaced, setReplaced] = useState<string[]>([]);

  const value = isLoading ? '' : readChoice();
  const isSuggested = suggestions.some((suggestion) => suggestion.trim() === value.trim());
  const shownIndex = 'index' in choice ? choice.index : 0;
  // The stored text may be a suggestion that the host took earlier: written anew, it would read the same.
  const nextIndex = suggestions.findIndex(
    (suggestion, index) => index > shownIndex && suggestion.trim() !== value.trim(),
  );
  const canRewrite = nextIndex > 0;
  const isThere = choice.mode === 'manual' || choice.mode === 'saved';
  const { written, isTyping } = useTextAutoTyping(isThere ? '' : value, getDurationMs(value));
  // Once saved, it is the listing's own text, and follows what is written elsewhere.
  const isSaved = !!value && value === savedValue && !isTyping;
  if (isSaved && (choice.mode === 'manual' || choice.mode === 'ai'))
    setChoice({ mode: 'saved', index: shownIndex });

  function readChoice() {
    if (choice.mode === 'manual') return choice.text;
    if (choice.mode === 'saved') return savedValue ?? '';
    if (choice.mode === 'ai') return suggestions[choice.index] ?? '';
    return savedValue?.trim() ? savedValue : (suggestions[0] ?? '');
  }

  const ownText = () => (value.trim() && !isSuggested ? [value] : []);

  function rewrite() {
    if (!canRewrite) return;
    setReplaced([...replaced, ...ownText()]);
    setChoice({ mode: 'ai', index: nextIndex });
  }

  function bringBack() {
    setReplaced([...ownText(), ...replaced.slice(0, -1)]);
    setChoice({ mode: 'manual', text: replaced.at(-1) ?? '' });
  }

  const isByAssistant = choice.mode !== 'manual' && isSuggested;
  const isValid = value.trim().length >= shortest;
  const report = useEffectEvent(onChange);
  useEffect(() => report(value, isValid), [value, isValid]);
  const reportRewritable = useEffectEvent((isRewritable: boolean) => onRewritableChange?.(isRewritable));
  useEffect(() => reportRewritable(canRewrite), [canRewrite]);

  return {
    value,
    /** What can be seen of it so far. */
    written: isThere ? value : written,
    isTyping,
    isByAssistant,
    /** Guests can't read it yet, though it looks like the listing's own. */
    isOnlySuggested: isByAssistant && value.trim() !== savedValue?.trim(),
    hasSuggestions: suggestions.length > 0,
    canRewrite,
    rewrite,
    write: (text: string) => setChoice({ mode: 'manual', text }),
    bringBack: replaced.length > 0 ? bringBack : undefined,
  };
}
