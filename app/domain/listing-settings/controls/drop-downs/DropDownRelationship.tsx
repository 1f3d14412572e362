import { View } from 'react-native';
import { ControlHeading } from '@/components/form/ControlHeading';
import { ControlSublabel } from '@/components/form/ControlSublabel';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import type { PropertyControlProps } from '@/domain/listing-settings/ListingTypeProperty';
import { ChoiceDropDown, type LockedChoice } from './ChoiceDropDown';
import { PairDropDown } from './PairDropDown';

type Props = PropertyControlProps & {
  /** "full" draws a pair of fields, "half" one. */
  variant?: 'full' | 'half';
  /** In place of the draft. */
  value?: string | null;
  /** For a choice: hears it in place of the drafts. */
  onChange?(value: string): void;
  locked?: LockedChoice;
};

/** A pair of numbers or one of many choices, set in a sheet. What its options describe decides which. */
export function DropDownRelationship({ control, selector, variant, value, onChange, locked }: Props) {
  const property = usePropertyDraft({ control, selector });
  const current = value ?? property.value;
  const [options] = control.options ?? [];
  // The hours explain themselves; what they mean for guests comes after them.
  const explainsBelow = control.fieldName === 'v2_booking_duration';

  return (
    <View>
      <ControlHeading control={explainsBelow ? { ...control, sublabel: null } : control} />
      {options?.__typename === 'DropdownRelationshipOptions' && (
        <PairDropDown
          control={control}
          options={options}
          variant={variant}
          value={current}
          onSave={property.setDraft}
        />
      )}
      {options?.__typename === 'DropdownOptions' && (
        <ChoiceDropDown
          question={control.label ?? ''}
          options={options}
          variant={variant}
          value={typeof current === 'string' ? current : undefined}
          onSave={onChange ?? property.setDraft}
          locked={locked}
        />
      )}
      {explainsBelow && (
        <View style={{ marginTop: 8 }}>
          <ControlSublabel>{control.sublabel}</ControlSublabel>
        </View>
      )}
    </View>
  );
}
