/*
 * Binds the shared text area to the draft of one setting: the draft's value goes in as text, and
 * what is typed goes back through setDraft.
 */
import { StaticTextAreaInput } from '@/components/form/StaticTextAreaInput';
import type { ControlProps } from './ControlProps';
import { getRules } from './getRules';
import { usePropertyDraft } from './usePropertyDraft';

/** A longer text of the host's own. */
export function TextAreaInput({
  control,
  selector,
  rules,
  isBottomSheet = false,
}: ControlProps & { isBottomSheet?: boolean }) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  // Without rules both names are undefined. A null value is shown as an empty text below, not as
  // the word "null".
  const { placeholder, characterLimit } = getRules(rules, 'TextAreaInputRules') ?? {};

  return (
    <StaticTextAreaInput
      control={control}
      rules={{ placeholder: placeholder ?? undefined, characterLimit }}
      value={value == null ? '' : String(value)}
      handleOnChange={setDraft}
      isBottomSheet={isBottomSheet}
    />
  );
}
