import { BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';
import { TextInput } from 'react-native';
import type { InputProps } from './InputProps';

/** Has its sheet follow the keyboard. Outside a sheet, where the library's input throws, it is a plain one. */
export function SheetTextInput(props: InputProps) {
  const isInSheet = useBottomSheetInternal(true) !== null;
  const Input = (isInSheet ? BottomSheetTextInput : TextInput) as ComponentType<InputProps>;
  return <Input {...props} />;
}
