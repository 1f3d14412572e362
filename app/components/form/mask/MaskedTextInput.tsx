import { TextInput } from 'react-native';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { type MaskedTextInputProps, useMask } from './useMask';

export type { MaskedTextInputProps };

/** A bare input that formats digits as they are typed. */
export function MaskedTextInput(props: MaskedTextInputProps) {
  return <TextInput {...useMask(props)} />;
}

/** The same inside a sheet, which moves out of the keyboard's way. */
export function BottomSheetMaskedTextInput(props: MaskedTextInputProps) {
  return <SheetTextInput {...useMask(props)} />;
}
