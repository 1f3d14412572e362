/*
 * Picks an editor from the type of a property's first option: a pair of numbers or a single
 * choice, each set in a sheet. The pair is stored as one text, such as "9,17", in the property's
 * draft. `PairDropDown` parses that text, edits a copy while the sheet is open, and writes both
 * numbers back only on save.
 */
import { Dropdown } from 'korvane';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { ControlSublabel } from '@/components/form/parts/ControlSublabel';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { Localization } from '@/core/localization/Localization';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import type {
  ListingTypeProperty,
  PropertyControlProps,
  PropertyOptions,
} from '@/domain/listing-settings/ListingTypeProperty';
import { ChoiceDropDown, type LockedChoice } from './ChoiceDropDown';
import { DropDownRelationshipSheet } from './DropDownRelationshipSheet';
import { numberToTimeLabel } from './numberToTimeLabel';
import { fitPair, type Pair, parseRangeDefault } from './pairs';

type Props = PropertyControlProps & {
  /** "full" draws a pair of fields, "half" one. */
  variant?: 'full' | 'half';
  /** In place of the draft. */
  value?: string | null;
  /** For a single choice: called instead of changing the drafts. */
  onChange?(value: string): void;
  locked?: LockedChoice;
};

/** A pair of numbers or one of many choices, set in a sheet. What its options describe decides which. */
export function DropDownRelationship({ control, selector, variant, value, onChange, locked }: Props) {
  const property = usePropertyDraft({ control, selector });
  // A null `value` falls through to the draft, just as a missing one does.
  const current = value ?? property.value;
  // Only the first entry counts; without one, no field is drawn under the heading.
  const [options] = control.options ?? [];
  // The explanation is about guests, and stands below the hours.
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

/**
 * In feet, and fitted to the bounds before use.
 */
const USUAL_POOL: Pair = [20, 10];

type PairDropDownProps = {
  control: ListingTypeProperty;
  options: PropertyOptions<'DropdownRelationshipOptions'>;
  variant?: 'full' | 'half';
  value: unknown;
  onSave(pair: string): void;
};

/** Two numbers, such as the hours from and until which a space is open. */
function PairDropDown({ control, options, variant, value, onSave }: PairDropDownProps) {
  const sheet = useRef<SheetHandle>(null);
  const [side, setSide] = useState<0 | 1>(0);
  // A working copy of both numbers, refilled each time the sheet opens. That is why dismissing it
  // loses the changes.
  const [moved, setMoved] = useState<Pair>([0, 0]);

  const isTime = control.fieldName === 'v2_booking_duration';
  // Null or missing counts as coupled.
  const isCoupled = options.coupled !== false;
  const step = isTime ? 0.5 : 1;
  const bounds = { min: options.minStart ?? 0, max: options.maxStart ?? 0 };
  // An array such as [9, 17] is joined to "9,17" first, so both forms take the same path; null
  // becomes an empty text.
  const stored = parseRangeDefault(Array.isArray(value) ? value.join(',') : String(value ?? ''));
  const atFirst: Pair = control.fieldName === 'v2_pool_size' ? USUAL_POOL : [bounds.min, bounds.max];

  const describe = (number?: number) => {
    // Tests for undefined and not for falsy, because 0 is a valid number here: an hour of 0 has to
    // be described.
    if (number === undefined) return '--';
    return isTime ? numberToTimeLabel(number) : Localization().formatSize(number, 'short');
  };

  const open = (opened: 0 | 1) => () => {
    setSide(opened);
    // Coupled numbers are kept at least one step apart; with 0, each side is only held within the
    // bounds. An unsaved pool with a maximum of 18 opens as 18 by 10.
    setMoved(fitPair(stored ?? atFirst, bounds, isCoupled ? step : 0));
    sheet.current?.present();
  };

  const title = side === 0 ? options.titleStart : options.titleEnd;
  const unit = side === 0 ? options.unitTypeStart : options.unitTypeEnd;

  return (
    <>
      <Dropdown
        variant={variant}
        label={options.labelStart ?? undefined}
        value={describe(stored?.[0])}
        onPress={open(0)}
        secondLabel={options.labelEnd ?? undefined}
        secondValue={describe(stored?.[1])}
        secondOnPress={open(1)}
      />
      <DropDownRelationshipSheet
        forwardRef={sheet}
        title={title || control.label || ''}
        unit={unit ?? ''}
        mode={isTime ? 'time' : 'distance'}
        isCoupled={isCoupled}
        {...bounds}
        value={isCoupled ? moved : moved[side]}
        onChange={(next) => {
          // A coupled sheet hands back the whole pair, an uncoupled one a single number, which
          // replaces the open side and leaves the other alone.
          if (typeof next !== 'number') setMoved(next);
          else setMoved(side === 0 ? [next, moved[1]] : [moved[0], next]);
        }}
        onHandleSave={() => {
          // Both numbers are saved even if one was touched, so saving the first side of an empty
          // pair also stores the proposed second.
          onSave(moved.join(','));
          sheet.current?.dismiss();
        }}
      />
    </>
  );
}
