/*
 * Opens the Pro tab: finds the listing, fetches its data and draws the tab for it.
 * `SwitchedListingScreen` gets the route's listing id and a `fetchListing` that fills the cache,
 * and its child function passes the listing on to `ListingProTab`, which reads the same query
 * through `useFigures`. The route's `params` object also serves as the identity of a link, so new
 * params count as a new link even if their content is equal.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { proTabHeader } from 'korvane';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { horizontalSpacing } from '@/components/theme/spacing';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { useFigures } from '@/core/graphql/useFigures';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { ProTabActiveTab } from '@/domain/hosting/pro-tab/ProTabActiveTab';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';
import { SwitchedListingScreen } from '@/domain/listing-selector/SwitchedListingScreen';
import { FansAbandonCartPromptSheet } from '@/screens/App/host/marketing/FansAbandonCartPromptSheet';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { getProTab } from './getProTab';
import { ProTab } from './ProTab';
import { ProTabSkeleton } from './ProTabSkeleton';

export function ProTabEntryScreen({ route }: BottomTabScreenProps<HostTabRoute, 'ProTab'>) {
  const client = useApolloClient();

  // The tab bar marks this tab until the host has been here.
  const isFocused = useIsScreenFocused();
  const { showProNavBadge, dismissNavBadge } = useHostProTabBadges();
  // Rendering alone is no proof of a visit, as a tab's screen stays mounted behind the others,
  // hence the check for focus. A mark that appears while the host is here is cleared as well.
  useEffect(() => {
    if (isFocused && showProNavBadge) dismissNavBadge();
  }, [isFocused, showProNavBadge, dismissNavBadge]);

  // `params` may be absent, for instance when the tab bar opens the screen. `initialTab` is then
  // undefined and `ProTab` begins where the data's `default` says.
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

/** Brings a listing's latest data into the cache. Rejects where there is none. */
async function fetchProTab(client: GraphQLClient, listingId: string) {
  // Document and variables must match those in `ListingProTab`: Apollo's cache files a result by
  // its fields and arguments, so other ones would leave the prefetched data unfound.
  const answer = await askServer(client, getProTab, { input: { listingId } });
  // An answer without `pro` is no error to the client, so it is turned into a rejection here for
  // the caller to notice.
  if (!answer?.pro) throw new Error('Failed to load Pro tab data');
}

/**
 * What `SwitchedListingScreen` passes to its child function, together with the two values taken
 * from the route.
 */
type ListingProTabProps = {
  listing: HostListing;
  isListingSwitching: boolean;
  listingSelector: ReactNode;
  initialTab?: ProTabActiveTab;
  /**
   * Handed through to `ProTab`, which goes back to the link's section when the value changes.
   */
  linkHandlingID: unknown;
};

/** Loads the tab for a listing. */
function ListingProTab({ listing: { id: listingId, listingType }, ...frame }: ListingProTabProps) {
  // Renewed by itself, since fans come and tools unlock at any time.
  const { data, isAsking, retry } = useFigures(getProTab, {
    variables: { input: { listingId } },
    isPrefetched: true,
  });
  // `listingType` can be missing, in which case the actions are made without a type name. The
  // sheet is drawn outside `HostTabLayout` in both returns, so it is there during loading too.
  const { headerRight, hostingGuideSheet } = useHostHeaderActions({
    listingId,
    listingType: listingType?.name,
  });

  // An empty answer counts as none.
  if (isAsking && !data?.pro)
    return (
      <>
        <HostTabLayout>
          <ProTabSkeleton header={{ actions: headerRight, listingSelector: frame.listingSelector }} />
        </HostTabLayout>
        {hostingGuideSheet}
      </>
    );

  // The failure page needs both an ended request and no `pro`. When a renewal fails, the tab stays
  // as long as `data` still holds the former answer.
  return (
    <>
      <HostTabLayout>
        {data?.pro ? (
          <ProTab {...frame} data={data.pro} listingId={listingId} headerActions={headerRight} />
        ) : (
          <View style={styles.page}>
            <HostTitleRow title={proTabHeader.header.title} actions={headerRight} />
            <FailedPageContext value>
              <LoadFailure message="There was an issue loading Pro tab. Please try again." onRetry={retry} />
            </FailedPageContext>
          </View>
        )}
      </HostTabLayout>
      {hostingGuideSheet}
      <FansAbandonCartPromptSheet listingId={listingId} />
    </>
  );
}

/**
 * Gives the failure page the side padding that `ProTabHeader` otherwise sets for itself.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
});
