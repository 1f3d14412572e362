/*
 * Binds the stateless pill to a property's draft: the chosen value comes from `usePropertyDraft`,
 * and a press goes straight to `setDraft`. A missing value becomes undefined, not the text "null",
 * so it matches no option.
 */
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getChoices } from '@/domain/listing-settings/controls/getChoices';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { StaticMultiToggle } from './StaticMultiToggle';

/** One of a few short values, in one pill. */
export function MultiToggle({ control, selector, options }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  return (
    <StaticMultiToggle
      control={control}
      options={getChoices(options)}
      value={value == null ? undefined : String(value)}
      handleOnChange={setDraft}
    />
  );
}
