/*
 * Shows the Pro tab of one listing in one of three states: a skeleton while there is nothing to
 * show yet, the tab itself, or a failure page with a retry. `useFigures` supplies the data and the
 * retry, and the header actions go to whichever state is drawn. Data comes before the state of the
 * request, so a renewal doesn't take away a tab that still has its data.
 */
import { proTabHeader } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useFigures } from '@/core/graphql/useFigures';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { ProTabActiveTab } from '@/domain/hosting/pro-tab/ProTabActiveTab';
import { FansAbandonCartPromptSheet } from '@/screens/App/host/marketing/FansAbandonCartPromptSheet';
import { getProTab } from './getProTab';
import { ProTab } from './ProTab';
import { ProTabSkeleton } from './skeleton/ProTabSkeleton';

/**
 * Everything but `listing` is collected in `frame` and handed on to `ProTab` as it is.
 */
type Props = {
  listing: HostListing;
  isListingSwitching: boolean;
  listingSelector: ReactNode;
  initialTab?: ProTabActiveTab;
  /**
   * `ProTab` compares this with `!==` and starts over when it differs, so it must stay the same
   * value between renders for the same link.
   */
  linkHandlingID: unknown;
};

/** Loads the tab for a listing. */
export function ListingProTab({ listing: { id: listingId, listingType }, ...frame }: Props) {
  // Fans come and tools unlock by themselves.
  const { data, isAsking, retry } = useFigures(getProTab, {
    variables: { input: { listingId } },
    isPrefetched: true,
  });
  // Has to stand above the early return, as hooks must run on every render, and the skeleton shows
  // the actions too.
  const { headerRight, hostingGuideSheet } = useHostHeaderActions({
    listingId,
    listingType: listingType?.name,
  });

  // An answer can be empty, and is no more to be shown than none.
  if (isAsking && !data?.pro)
    return (
      <>
        <HostTabLayout>
          <ProTabSkeleton header={{ actions: headerRight, listingSelector: frame.listingSelector }} />
        </HostTabLayout>
        {hostingGuideSheet}
      </>
    );

  // Reached with data, or without any once the request has ended. A retry sets `isAsking` again
  // and so leads back to the skeleton instead of leaving the message up.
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
 * For the failure page only, as the header in `ProTab` brings its own side padding.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
});
