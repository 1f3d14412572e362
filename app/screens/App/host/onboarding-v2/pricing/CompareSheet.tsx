import { type ComponentProps, type RefObject, useEffect } from 'react';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { CategoriesProvider } from '@/domain/results/CategoriesProvider';
import { CategoriesMap } from '@/domain/results/map/CategoriesMap';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';

type MapProps = Pick<ComponentProps<typeof CategoriesMap>, 'centre' | 'pins' | 'selectedLocation'>;

/** A map with the prices of other listings nearby. */
export function CompareSheet({ sheetRef, ...map }: MapProps & { sheetRef: RefObject<SheetHandle | null> }) {
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    // A listing opens as a screen, which would be hidden behind the sheet.
    if (!isFocused) sheetRef.current?.dismiss();
  }, [isFocused, sheetRef]);

  return (
    <BottomSheet
      isModal
      forwardRef={sheetRef}
      accessibilityLabel="Compare price with local hosts"
      snapPoints={['95%']}
      wavePreset="default"
      dismissPreset="leftX"
      backdropBehavior="close"
      // The map needs vertical drags for itself.
      enableContentPanningGesture={false}
    >
      <CollectionsDialogs favoritedFrom="search">
        <CategoriesProvider>
          <CompareMap {...map} />
        </CategoriesProvider>
      </CollectionsDialogs>
    </BottomSheet>
  );
}

function CompareMap(props: MapProps) {
  useEffect(() => {
    // The map of the Explore tab shares this selection, so it is restored afterwards.
    const { selectedListing, setSelectedListing } = useListingSearchStore.getState();
    setSelectedListing(undefined);
    return () => setSelectedListing(selectedListing);
  }, []);

  return <CategoriesMap {...props} zoomPreset="zoomedIn" />;
}
