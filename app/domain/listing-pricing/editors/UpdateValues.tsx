import { SegmentService } from '@/core/analytics/SegmentService';
import { AmountSheet } from './AmountSheet';
import { ThresholdSheet } from './ThresholdSheet';

const AMOUNTS = {
  hourly_price: { title: 'Set your hourly price', per: 'hr' },
  price_per_guest: { title: 'Set your price per guest', per: 'hr' },
  single_full_day_price: { title: 'Set a single flat rate price', per: 'day' },
} as const;

type Props = {
  selector: keyof typeof AMOUNTS | 'price_per_guest_threshold';
  value: number;
  /** Of the listing, for the threshold. */
  maxGuests?: number | null;
  countryCode?: string;
  onSave(value: number): void;
  close(): void;
};

/** Asks for one of the values that make up a price. */
export function UpdateValues({ selector, value, maxGuests, countryCode, onSave, close }: Props) {
  if (selector === 'price_per_guest_threshold')
    return <ThresholdSheet threshold={value} maxGuests={maxGuests} onSave={onSave} close={close} />;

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
