/*
 * Shows two numbers as a double dropdown and edits them in one shared sheet. Pressing a half notes
 * which side was opened, copies the stored pair into local state and presents the sheet. The
 * slider then changes only that copy, and saving joins it into text for the caller before the
 * sheet is dismissed.
 */
import { Dropdown } from 'korvane';
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { Localization } from '@/core/localization/Localization';
import type { ListingTypeProperty, PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';
import { DropDownRelationshipSheet } from './DropDownRelationshipSheet';
import { numberToTimeLabel } from './numberToTimeLabel';
import { fitPair, type Pair, parseRangeDefault } from './pairs';

const USUAL_POOL: Pair = [20, 10];

type Props = {
  control: ListingTypeProperty;
  options: PropertyOptions<'DropdownRelationshipOptions'>;
  variant?: 'full' | 'half';
  value: unknown;
  onSave(pair: string): void;
};

/** Two numbers, such as the hours from and until which a space is open. */
export function PairDropDown({ control, options, variant, value, onSave }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const [side, setSide] = useState<0 | 1>(0);
  // Only a filler: opening a side replaces it before the sheet is presented.
  const [moved, setMoved] = useState<Pair>([0, 0]);

  const isTime = control.fieldName === 'v2_booking_duration';
  // Just an explicit false parts the two ends; null or a missing setting leaves them coupled.
  const isCoupled = options.coupled !== false;
  const step = isTime ? 0.5 : 1;
  const bounds = { min: options.minStart ?? 0, max: options.maxStart ?? 0 };
  // A list such as [8.5, 20] is joined to "8.5,20" first, so both forms take the same parser. Null
  // becomes an empty text, which yields undefined, and both halves show "--".
  const stored = parseRangeDefault(Array.isArray(value) ? value.join(',') : String(value ?? ''));
  const atFirst: Pair = control.fieldName === 'v2_pool_size' ? USUAL_POOL : [bounds.min, bounds.max];

  const describe = (number?: number) => {
    if (number === undefined) return '--';
    return isTime ? numberToTimeLabel(number) : Localization().formatSize(number, 'short');
  };

  const open = (opened: 0 | 1) => () => {
    setSide(opened);
    // Starts over from the stored pair, which discards moves that weren't saved. Coupled hours of
    // 8 and 8 within 0 to 24 open as 7.5 and 8, since the start must stay one step below the end.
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
          // A coupled slider reports the whole pair. A single one reports a number, which replaces
          // the opened side and leaves the other as it was.
          if (typeof next !== 'number') setMoved(next);
          else setMoved(side === 0 ? [next, moved[1]] : [moved[0], next]);
        }}
        onHandleSave={() => {
          // Written as "8.5,20", the form that the parser above reads back.
          onSave(moved.join(','));
          sheet.current?.dismiss();
        }}
      />
    </>
  );
}
