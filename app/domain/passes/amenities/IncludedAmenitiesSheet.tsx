import type { RefObject } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { PassAmenitiesSheet } from './PassAmenitiesSheet';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  pass: Pick<HostPassV2, 'listingId' | 'passAmenities'>;
};

/** Everything that a guest can use with a pass. Asks for the listing once it opens. */
export const IncludedAmenitiesSheet = ({ sheetRef, pass: { listingId, passAmenities } }: Props) => (
  <CustomSheet
    isModal
    canClose
    sheetRef={sheetRef}
    handleComponent={null}
    snapPoints={['75%']}
    accessibilityLabel="Amenities included with Pass"
  >
    <PassAmenitiesSheet listingId={listingId} passAmenities={passAmenities} includeFree hidePrice />
  </CustomSheet>
);
