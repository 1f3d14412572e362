import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { ListNotice } from '@/components/list/ListNotice';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { ListingForStatus } from '@/screens/App/host/settings/listing-status/useListingStatus';
import { useShowStatus } from './useShowStatus';

type Props = { listing: ListingForStatus; leadsHome: boolean | undefined };

/** Takes the place of the steps, whose dates would open an unlisted or paused listing until they begin. */
export function NotActive({ listing: { id, title, listingType }, leadsHome }: Props) {
  const [showStatus, isLoading] = useShowStatus(id, { leadsHome });

  return (
    <ScreenLayout
      addHorizontalSpacing
      loading={isLoading}
      error={!isLoading}
      errorComponent={
        <ListNotice
          picture="ListingEmptyState"
          title={`Your ${arenaForListingType(listingType?.name)} has to be active first`}
          message={`You can choose the off season of “${title || 'Untitled listing'}” once guests can book it.`}
          action="Listing status"
          onPress={showStatus}
        />
      }
    />
  );
}
