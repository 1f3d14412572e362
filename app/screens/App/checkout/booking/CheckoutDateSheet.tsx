import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

export type CheckoutDateSheetProps = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: ListingRecord;
  trackSave?(): void;
};

export function CheckoutDateSheet(_props: CheckoutDateSheetProps) {
  return null;
}
