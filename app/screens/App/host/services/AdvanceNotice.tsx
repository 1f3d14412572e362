/*
 * Offers the notice periods for a service in a drop-down and reports the pick in hours.
 */
import { hostServices } from 'korvane';
import { View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { ChoiceDropDown } from '@/domain/listing-settings/controls/drop-downs/ChoiceDropDown';

type Props = { hours: number; onChange(hours: number): void };

const { label, options } = hostServices.modal.advanceNotice;
/**
 * Copied on each render before the current value is added, so this shared map stays as it is. 72
 * hours becomes a fourth choice, "72 hours in advance", while 24 keeps its own place and wording.
 */
const CHOICES = new Map<number, string>([
  [0, options.no],
  [24, options.twentyFourHours],
  [48, options.fortyEightHours],
]);

/** How long in advance guests have to book a service. */
export function AdvanceNotice({ hours, onChange }: Props) {
  // A value that was set elsewhere is offered as well.
  const choices = new Map(CHOICES).set(hours, CHOICES.get(hours) ?? `${hours} hours in advance`);

  // The drop-down deals in text, so 24 goes in as "24" and is turned back into a number on saving.
  return (
    <View>
      <ControlHeading control={{ label }} />
      <ChoiceDropDown
        question={label}
        options={{
          __typename: 'DropdownOptions',
          label: 'Advance notice',
          unitType: null,
          selectOptions: [...choices].map(([value, description]) => ({
            __typename: 'SelectOption',
            value: `${value}`,
            description,
          })),
        }}
        value={`${hours}`}
        onSave={(value) => onChange(Number(value))}
      />
    </View>
  );
}
