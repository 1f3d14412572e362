/*
 * Puts the pricing of a booking into a sheet that its owner opens through sheetRef.
 */
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { ListingPricing, type ListingPricingProps } from './ListingPricing';

type Props = Omit<ListingPricingProps, 'hasValidBookingConfig'> & { sheetRef: Ref<SheetHandle> };

export function PriceDetailsSheet({ sheetRef, ...pricing }: Props) {
  // The caller can't pass hasValidBookingConfig, as it is derived here: a date, a start and an end
  // must all be there, and an endTime of 0 counts as none.
  const { selectedDate, startTime, endTime } = pricing.bookingConfig;
  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      useScrollView
      enableDynamicResize
      accessibilityLabel="Price details"
      sheetRef={sheetRef}
    >
      <ListingPricing {...pricing} hasValidBookingConfig={!!(selectedDate && startTime && endTime)} />
    </CustomSheet>
  );
}
