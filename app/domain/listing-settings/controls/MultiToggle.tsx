/*
 * Connects a property's draft and options to the static toggle, which does the drawing.
 */
import type { ControlProps } from './ControlProps';
import { getChoices } from './getChoices';
import { StaticMultiToggle } from './StaticMultiToggle';
import { usePropertyDraft } from './usePropertyDraft';

/** One of a few short values, in one pill. */
export function MultiToggle({ control, selector, options }: ControlProps) {
  // A missing value is passed on as undefined, because String would turn it into the text 'null'
  // or 'undefined'. A number such as 2 becomes '2'.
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
