/*
 * Builds the screen in its error state, with one notice whose button leads to the listing's
 * status. An empty title, like a missing one, becomes "Untitled listing", and a listing without a
 * type still gets a heading.
 */
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { ListNotice } from '@/components/list/ListNotice';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { ListingForStatus } from '@/screens/App/host/settings/listing-status/useListingStatus';
import { showStatus } from './showStatus';

/**
 * `leadsHome` may be undefined but cannot be left out. It goes unchanged into the parameters of
 * the status screen.
 */
type Props = { listing: ListingForStatus; leadsHome: boolean | undefined };

/** Takes the place of the steps, whose dates would open an unlisted or paused listing until they begin. */
export const NotActive = ({ listing: { id, title, listingType }, leadsHome }: Props) => (
  <ScreenLayout
    addHorizontalSpacing
    error
    errorComponent={
      <ListNotice
        picture="ListingEmptyState"
        title={`Your ${arenaForListingType(listingType?.name)} has to be active first`}
        message={`You can choose the off season of “${title || 'Untitled listing'}” once guests can book it.`}
        action="Listing status"
        onPress={() => showStatus({ listingId: id, leadsHome })}
      />
    }
  />
);
