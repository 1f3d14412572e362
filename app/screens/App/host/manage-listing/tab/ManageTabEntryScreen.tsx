import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { main } from 'korvane';
import { type ReactNode, useEffect } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { usePublishHostManageTabDisplay } from '@/domain/hosting/manage/usePublishHostManageTabDisplay';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { SelectedListingScreen } from '@/domain/listing-selector/SelectedListingScreen';
import { MyListingV2 } from '@/screens/App/host/manage-listing/hub/MyListingV2';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { ManageTabSkeleton } from './ManageTabSkeleton';

export function ManageTabEntryScreen({ navigation, route }: BottomTabScreenProps<HostTabRoute, 'ManageTab'>) {
  const { listingId, showHostingGuideIntro } = route.params ?? {};

  // The listing that one visit was opened for is not kept for the next, since the host may have picked another.
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused && listingId) navigation.setParams({ listingId: undefined });
  }, [isFocused, listingId, navigation]);

  return (
    <SelectedListingScreen
      title={main.mobileTitle}
      listingIdFromRoute={listingId}
      skeleton={<ManageTabSkeleton />}
      renderNoListings={(listing) => (
        <NamesTab listing={listing}>
          <NoListingsScreen listing={listing} />
        </NamesTab>
      )}
    >
      {(listing, listings, select) => (
        <NamesTab listing={listing}>
          <MyListingV2
            listing={listing}
            listings={listings}
            onSelectedListingIdChange={select}
            showHostingGuideIntro={showHostingGuideIntro}
            onConsumedHostingGuideIntro={() => navigation.setParams({ showHostingGuideIntro: undefined })}
          />
        </NamesTab>
      )}
    </SelectedListingScreen>
  );
}

function NamesTab({ listing, children }: { listing?: HostListing; children: ReactNode }) {
  usePublishHostManageTabDisplay(listing?.listingType?.name);
  return children;
}
