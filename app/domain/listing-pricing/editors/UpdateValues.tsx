/*
 * Picks the sheet for one pricing value by its selector: the guest threshold gets a slider, the
 * others a typed amount. Both hand a plain number to the same onSave, so the caller must remember
 * which selector it asked for. The chosen number isn't kept here, and the caller takes the sheet
 * away when close is called.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MultiSlider } from '@/components/form/MultiSlider';
import { EditSheet } from '@/components/sheet/EditSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { DEFAULT_MAX_GUESTS } from '@/domain/listing-pricing/priceDefaults';
import { AmountSheet } from './AmountSheet';

/**
 * The title and unit are spread straight into AmountSheet. Without "as const", per would widen to
 * string and no longer fit its 'hr' or 'day'.
 */
const AMOUNTS = {
  hourly_price: { title: 'Set your hourly price', per: 'hr' },
  price_per_guest: { title: 'Set your price per guest', per: 'hr' },
  single_full_day_price: { title: 'Set a single flat rate price', per: 'day' },
} as const;

type Props = {
  /**
   * Every key of AMOUNTS is a selector, so a new amount needs only an entry there. The threshold
   * stands apart, as it is a count and not money.
   */
  selector: keyof typeof AMOUNTS | 'price_per_guest_threshold';
  value: number;
  /** The listing's largest party, which bounds the threshold. */
  maxGuests?: number | null;
  countryCode?: string;
  onSave(value: number): void;
  close(): void;
};

/** Asks for one of the values that make up a price. */
export function UpdateValues({ selector, value, maxGuests, countryCode, onSave, close }: Props) {
  // Leaving early also narrows the selector to the keys of AMOUNTS, which the lookup below relies
  // on. This component calls no hooks, so none can be skipped by it.
  if (selector === 'price_per_guest_threshold')
    return <ThresholdSheet threshold={value} maxGuests={maxGuests} onSave={onSave} close={close} />;

  // Only the hourly price is reported to analytics. All three amounts go on to onSave.
  function save(newPrice: number) {
    if (selector === 'hourly_price')
      SegmentService.client?.hostEnteredFlatRatePrice({
        isEditHourlyPrice: true,
        newPrice,
        originalPrice: value,
      });
    onSave(newPrice);
  }

  return (
    <AmountSheet
      {...AMOUNTS[selector]}
      amount={value}
      // More guests may come along for nothing, but nobody rents a space for nothing.
      canBeFree={selector === 'price_per_guest'}
      countryCode={countryCode}
      onSave={save}
      close={close}
    />
  );
}

type ThresholdSheetProps = {
  threshold: number;
  maxGuests?: number | null;
  onSave(threshold: number): void;
  /** When the sheet has gone. */
  close(): void;
};

const TITLE = 'Select your guests threshold';
const USUAL_THRESHOLD = 5;

/** How many guests the hourly price is for. Opens as it is drawn. */
function ThresholdSheet({ threshold, maxGuests, onSave, close }: ThresholdSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  // Runs once, after the ref has been set, so the sheet opens without a call from the parent.
  useEffect(() => sheet.current?.present(), []);
  // A largest party of null, undefined or 0 means the default is used.
  const most = maxGuests || DEFAULT_MAX_GUESTS;
  // Read once, when the sheet is first drawn. With no threshold yet it starts at 5, and the cap
  // lowers that to 4 for a listing of 4, so the slider never starts beyond its end.
  const [guests, setGuests] = useState(Math.min(threshold || USUAL_THRESHOLD, most));

  // The slider's moves stay local until this runs. The number is handed over before the sheet
  // begins to go.
  function save() {
    onSave(guests);
    sheet.current?.dismiss();
  }

  return (
    <EditSheet
      forwardRef={sheet}
      title={TITLE}
      height="85%"
      save={{ text: 'Set guests', onPress: save }}
      onClose={close}
    >
      <View style={styles.count}>
        <Text preset="title-1" style={styles.number}>
          {guests}
        </Text>
        <Text color="secondary">{pluralize('guest', guests)}</Text>
      </View>
      <MultiSlider
        hideLabel
        accessibilityLabel={TITLE}
        values={[guests]}
        min={1}
        max={most}
        formatter={(count) => pluralize('guest', count, true)}
        onValuesChange={([count = guests]) => setGuests(count)}
      />
    </EditSheet>
  );
}

const styles = StyleSheet.create({
  count: { alignItems: 'center', paddingVertical: presets[3] },
  number: { fontSize: 44, lineHeight: 52 },
});
