import { Dropdown, type IconName, type IconProps } from 'korvane';
import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type { PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';
import { DropDownSelectionSheet } from './DropDownSelectionSheet';

/** What a press does where the choice can't be changed here. */
export type LockedChoice = { onPress(): void; iconName?: IconName; iconColor?: IconProps['color'] };

type Props = {
  /** The question that the choices answer. */
  question: string;
  options: PropertyOptions<'DropdownOptions'>;
  variant?: 'full' | 'half';
  value?: string;
  onSave(value: string): void;
  locked?: LockedChoice;
};

/** One of many choices, picked from a list in a sheet. */
export function ChoiceDropDown({ question, options, variant, value, onSave, locked }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const chosen = options.selectOptions?.find((option) => option.value === value);

  return (
    <>
      <Dropdown
        variant={variant}
        label={options.label || question}
        value={chosen?.description || value || '--'}
        iconName={locked?.iconName}
        iconColor={locked?.iconColor}
        onPress={locked ? locked.onPress : () => sheet.current?.present()}
      />
      <DropDownSelectionSheet
        forwardRef={sheet}
        title={question || options.label || ''}
        option={options}
        defaultValue={value}
        // A value that is no longer on offer stays until another is picked.
        onHandleSave={(choice) => onSave(choice?.value ?? value ?? '')}
        closeBottomSheet={() => sheet.current?.dismiss()}
      />
    </>
  );
}
