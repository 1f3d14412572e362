import { Dropdown } from 'korvane';
import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type { PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';
import type { DropDownRelationshipProps } from './DropDownRelationship';
import { DropDownSelectionSheet } from './DropDownSelectionSheet';

type Props = Pick<DropDownRelationshipProps, 'variant' | 'locked'> & {
  /** What the choices answer. */
  question: string;
  options: PropertyOptions<'DropdownOptions'>;
  value?: string;
  onSave(value: string): void;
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
