import { TextInput } from 'react-native';
import type { InputProps } from './InputProps';

/** A browser reports no keyboard for a sheet to follow, and the sheet library's input throws there on blur. */
export function SheetTextInput(props: InputProps) {
  return <TextInput {...props} />;
}
