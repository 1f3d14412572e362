/*
 * Ties a plain text area to a setting's draft. There is no save step here: each change goes
 * straight to `setDraft`.
 */
import { StaticTextAreaInput } from '@/components/form/text/StaticTextAreaInput';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';

/** A longer text of the host's own. */
export function TextAreaInput({
  control,
  selector,
  rules,
  isBottomSheet = false,
}: ControlProps & { isBottomSheet?: boolean }) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  // Rules may be missing altogether, hence the empty object.
  const { placeholder, characterLimit } = getRules(rules, 'TextAreaInputRules') ?? {};

  // `== null` empties the box for null and undefined alone; a stored 0 would show as "0".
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
