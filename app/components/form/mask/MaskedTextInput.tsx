import { useLayoutEffect, useRef, useState } from 'react';
import { TextInput } from 'react-native';
import type { InputProps } from '@/components/form/parts/InputProps';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { applyEdit } from './applyEdit';
import type { EditHint } from './EditHint';
import { extractDigits, formatDigits } from './maskPlaces';
import { readEditHint } from './readEditHint';

export type MaskedTextInputProps = Omit<InputProps, 'onChangeText'> & {
  /** Such as "([000]) [000]-[0000]": each 0 in brackets is a digit, the rest is put in as it stands. */
  mask: string;
  /** Either of the two may be handed back as `value`; without one, the input keeps its own text. */
  onChangeText?(formatted: string, extracted: string): void;
};

/** A bare input that formats digits as they are typed. */
export function MaskedTextInput(props: MaskedTextInputProps) {
  return <TextInput {...useMask(props)} />;
}

/** The same inside a sheet, which moves out of the keyboard's way. */
export function BottomSheetMaskedTextInput(props: MaskedTextInputProps) {
  return <SheetTextInput {...useMask(props)} />;
}

/** Turns the props of a masked input into those of a plain one. */
function useMask({
  mask,
  value,
  defaultValue = '',
  // Withheld from the input, which would cut a pasted number before its punctuation is gone.
  maxLength,
  onChange,
  onChangeText,
  ...rest
}: MaskedTextInputProps): InputProps {
  const [ownText, setOwnText] = useState(defaultValue);
  const [selection, setSelection] = useState<InputProps['selection']>();
  const hint = useRef<EditHint>({});
  const shown = formatDigits(mask, extractDigits(mask, value ?? ownText));

  // The caret is placed together with the text, and then is the user's again.
  useLayoutEffect(() => {
    if (selection) setSelection(undefined);
  }, [selection]);

  return {
    selection,
    ...rest,
    value: shown,
    onChange(event) {
      hint.current = readEditHint(event);
      onChange?.(event);
    },
    onChangeText(edited) {
      const { text, digits, caret } = applyEdit({ mask, maxLength, shown, edited, ...hint.current });
      hint.current = {};
      setOwnText(text);
      setSelection({ start: caret, end: caret });
      if (text !== shown) onChangeText?.(text, digits);
    },
  };
}
