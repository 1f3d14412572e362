/*
 * Draws one listing's price pin and reports its id when pressed. The memo comparison takes the
 * listing by identity but the coordinate by value, so an equal coordinate in a new object causes
 * no redraw. `setSelected` is left out of it: a pin may keep an older callback, which therefore
 * has to be a stable one such as a state setter.
 */
import { memo } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';
import { PricePin } from '@/domain/results/map/PricePin';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { LatLng } from '@/platform/maps/types';

type Props = { listing: SearchPool; coordinate: LatLng; selected: boolean; setSelected(id: string): void };

/** Drawn once, and again only where the selection comes or goes. */
export const ListingMapMarker = memo(
  ({ listing, coordinate, selected, setSelected }: Props) => (
    <PricePin
      listing={listing}
      coordinate={coordinate}
      isSelected={selected}
      onPress={() => setSelected(listing.id)}
    />
  ),
  (a, b) => a.listing === b.listing && a.selected === b.selected && isDeepEqual(a.coordinate, b.coordinate),
);
ListingMapMarker.displayName = 'ListingMapMarker';
