import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { type MaskedTextInputProps, useMask } from './useMask';

/** A masked input whose sheet follows the keyboard. */
export function BottomSheetMaskedTextInput(props: MaskedTextInputProps) {
  return <SheetTextInput {...useMask(props)} />;
}
