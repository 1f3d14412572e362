/*
 * Fills the Manage tab with the hub of one listing, or with the screen for a host who has none to
 * manage. SelectedListingScreen settles which of the two it is and hands the listing to the
 * matching callback. In both cases NamesTab publishes the listing's type for the label of the tab.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { main } from 'korvane';
import type { ReactNode } from 'react';
import { usePublishHostManageTabDisplay } from '@/domain/hosting/manage/usePublishHostManageTabDisplay';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { SelectedListingScreen } from '@/domain/listing-selector/SelectedListingScreen';
import { MyListingV2 } from '@/screens/App/host/manage-listing/hub/MyListingV2';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { ManageTabSkeleton } from './ManageTabSkeleton';

export function ManageTabEntryScreen({ navigation, route }: BottomTabScreenProps<HostTabRoute, 'ManageTab'>) {
  // Both are requests to be met once: each is set to undefined after use, so that the same link
  // counts as a change when it is followed again. Without params both are undefined.
  const { listingId, showHostingGuideIntro } = route.params ?? {};

  return (
    <SelectedListingScreen
      title={main.mobileTitle}
      listingIdFromRoute={listingId}
      clearListingIdFromRoute={() => navigation.setParams({ listingId: undefined })}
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

/**
 * A component of its own, because the listing is known only inside the callbacks above, where a
 * hook may not be called.
 */
function NamesTab({ listing, children }: { listing?: HostListing; children: ReactNode }) {
  // Called without a listing as well, as hooks must run on each render; the type is then
  // undefined.
  usePublishHostManageTabDisplay(listing?.listingType?.name);
  return children;
}
