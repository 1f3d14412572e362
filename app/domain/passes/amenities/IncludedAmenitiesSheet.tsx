/*
 * Wraps the list of a pass's amenities in a modal sheet that fills three quarters of the height.
 * The caller opens it through `sheetRef`.
 */
import type { ComponentProps, RefObject } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { PassAmenitiesSheet } from './PassAmenitiesSheet';

/**
 * Both options are borrowed from the inner sheet, but their defaults are reversed here: left out,
 * they are true, so free amenities are listed and prices hidden.
 */
type Props = Pick<ComponentProps<typeof PassAmenitiesSheet>, 'includeFree' | 'hidePrice'> & {
  sheetRef: RefObject<SheetHandle | null>;
  pass: Pick<HostPassV2, 'listingId' | 'passAmenities'>;
};

/** By default, everything that a guest can use with a pass. Asks for the listing once it opens. */
export const IncludedAmenitiesSheet = ({
  sheetRef,
  pass: { listingId, passAmenities },
  includeFree = true,
  hidePrice = true,
}: Props) => (
  <CustomSheet
    isModal
    canClose
    sheetRef={sheetRef}
    handleComponent={null}
    snapPoints={['75%']}
    accessibilityLabel="Amenities included with Pass"
  >
    <PassAmenitiesSheet
      listingId={listingId}
      passAmenities={passAmenities}
      includeFree={includeFree}
      hidePrice={hidePrice}
    />
  </CustomSheet>
);
