import { colors, HostingGuideLabel, HostingGuidePage, hostingGuideSidebar } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { useApolloClient, useMutation, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { getManageListing, setIdempotencyKeyMutation } from '@/domain/hosting/manage/manageListingDocuments';
import { hostProTabBadgesStore } from '@/domain/hosting/pro-tab/hostProTabBadgesStore';
import { HostingGuideMobileHeader } from './HostingGuideMobileHeader';
import { hostGuideQuery } from './hostGuideQuery';
import { type GuidedListing, hostingGuideActions } from './hostingGuideActions';

const { title, sidebarItems } = hostingGuideSidebar.sidebar;

export type HostingGuideFullBottomSheetProps = GuidedListing & {
  /** The sheet has gone. */
  onDismiss(): void;
};

/** The guide for one of the host's listings. It opens as soon as it is mounted. */
export function HostingGuideFullBottomSheet({ onDismiss, ...listing }: HostingGuideFullBottomSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);

  return (
    <BottomSheet
      forwardRef={sheet}
      isModal
      rawContent
      name="HostingGuideFull"
      accessibilityLabel={title}
      // Up to the top edge: the header keeps clear of the status bar itself.
      topInset={0}
      snapPoints={['100%']}
      enableContentPanningGesture={false}
      backdropBehavior="close"
      onClose={onDismiss}
    >
      <Guide {...listing} close={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}

function Guide({ close, ...listing }: GuidedListing & { close(): void }) {
  const [page, setPage] = useState<HostingGuideLabel>(HostingGuideLabel.Welcome);
  const [readPages, setReadPages] = useState<readonly HostingGuideLabel[]>([]);
  useFinishedGuide(listing.listingId, readPages.length === sidebarItems.length);

  const index = sidebarItems.findIndex((item) => item.title === page);
  function turn(step: 1 | -1) {
    const next = sidebarItems[index + step];
    if (next) setPage(next.title);
    else close();
  }

  const actions = Object.entries(hostingGuideActions(listing)).map(([name, act]) => [
    name,
    () => {
      close();
      act();
    },
  ]);

  return (
    <View style={styles.guide}>
      <HostingGuideMobileHeader page={page} onChangePage={setPage} readPages={readPages} onClose={close} />
      <HostingGuidePage
        {...Object.fromEntries(actions)}
        variant="mobile"
        pageVariant={sidebarItems[index]?.pageVariant}
        onNext={() => turn(1)}
        onBack={() => turn(-1)}
        onReachedPageEnd={() => setReadPages((read) => (read.includes(page) ? read : [...read, page]))}
      />
    </View>
  );
}

/** Tells the server once the host has read every page to its end. */
function useFinishedGuide(listingId: string, isRead: boolean) {
  const client = useApolloClient();
  // The reader has asked for neither, and hears of no failure.
  const { data } = useQuery(hostGuideQuery, { context: ownErrors.context });
  const [setIdempotencyKey] = useMutation(setIdempotencyKeyMutation, ownErrors);
  const key = data?.hostGuide.idempotencyKey;

  const finish = useEffectEvent(async (variables: { key: string; listingId: number }) => {
    hostProTabBadgesStore.getState().dismissHostingGuideBadge();
    const { error } = await setIdempotencyKey({ variables });
    // It was one of the listing's to-dos.
    if (!error) void refetchOpenQueries(client, [getManageListing]);
  });

  useEffect(() => {
    if (key && isRead) void finish({ key, listingId: Number(listingId) });
  }, [key, isRead, listingId]);
}

const styles = StyleSheet.create({
  guide: { flex: 1, backgroundColor: colors['background-primary'] },
});
