import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { proTabHeader } from 'korvane';
import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';
import { SwitchedListingScreen } from '@/domain/listing-selector/SwitchedListingScreen';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { fetchProTab } from './fetchProTab';
import { ListingProTab } from './ListingProTab';
import { ProTabSkeleton } from './skeleton/ProTabSkeleton';

export function ProTabEntryScreen({ route }: BottomTabScreenProps<HostTabRoute, 'ProTab'>) {
  const client = useApolloClient();

  // The tab bar marks this tab until the host has been here.
  const isFocused = useIsScreenFocused();
  const { showProNavBadge, dismissNavBadge } = useHostProTabBadges();
  useEffect(() => {
    if (isFocused && showProNavBadge) dismissNavBadge();
  }, [isFocused, showProNavBadge, dismissNavBadge]);

  return (
    <SwitchedListingScreen
      title={proTabHeader.header.title}
      listingIdFromRoute={route.params?.listingId}
      linkHandlingID={route.params}
      skeleton={<ProTabSkeleton />}
      hasCompactSelector
      fetchListing={(listingId) => fetchProTab(client, listingId)}
    >
      {(shown) => (
        <ListingProTab {...shown} initialTab={route.params?.initialTab} linkHandlingID={route.params} />
      )}
    </SwitchedListingScreen>
  );
}
