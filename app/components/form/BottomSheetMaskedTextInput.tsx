import { type MaskedTextInputProps, useMask } from '@/components/form/mask/useMask';
import { SheetTextInput } from './SheetTextInput';

/** A masked input whose sheet follows the keyboard. */
export function BottomSheetMaskedTextInput(props: MaskedTextInputProps) {
  return <SheetTextInput {...useMask(props)} />;
}
