/*
 * Shows the hosting guide in a full-height sheet and records which pages the host has read to the
 * end. Reaching a page's end marks it in the guide store, which in turn updates the ticks in the
 * header. Once every page is marked for this listing, the idempotency key fetched from the server
 * is sent back with the listing's id. A confirmed answer is noted in the same store, which keeps
 * the mutation from being repeated, and the listing's management query is fetched again.
 */
import { colors, HostingGuideLabel, HostingGuidePage, hostingGuideSidebar } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import type { HostGuideQuery, HostGuideQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { getManageListing, setIdempotencyKeyMutation } from '@/domain/hosting/manage/manageListingDocuments';
import { hostProTabBadgesStore } from '@/domain/hosting/pro-tab/hostProTabBadgesStore';
import { HostingGuideMobileHeader } from './HostingGuideMobileHeader';
import {
  createInitialHasSeenScreen,
  HOSTING_GUIDE_SCREEN_ORDER,
  hostingGuideLabelToPageVariant,
} from './hostingGuideScreens';
import { useHostingGuideStore } from './hostingGuideStore';
import { type GuidedListing, useHostingGuideCallbacks } from './useHostingGuideCallbacks';
import { wordGuide } from './wordGuide';

export type HostingGuideFullBottomSheetProps = GuidedListing & {
  /** The sheet has gone. */
  onDismiss(): void;
};

/** The guide for one of the host's listings. It opens as soon as it is mounted. */
export function HostingGuideFullBottomSheet({ onDismiss, ...listing }: HostingGuideFullBottomSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  // Refs are set before effects run, so the handle is there by now. The empty list keeps later
  // renders from presenting the sheet again.
  useEffect(() => sheet.current?.present(), []);

  return (
    <BottomSheet
      forwardRef={sheet}
      isModal
      rawContent
      name="HostingGuideFull"
      accessibilityLabel={hostingGuideSidebar.sidebar.title}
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
  const [screen, setScreen] = useState<HostingGuideLabel>(HostingGuideLabel.Welcome);
  const { listingId, listingType } = listing;
  const hasSeenScreen = useHostingGuideStore(({ seen }) => seen[listingId]) ?? NOTHING_SEEN;
  const markSeen = useHostingGuideStore((state) => state.markSeen);
  // An unread listing must still have a false for each page: on an empty record every() would be
  // true, and the guide would count as finished.
  useFinishedGuide(listingId, Object.values(hasSeenScreen).every(Boolean));
  const callbacks = useHostingGuideCallbacks({ ...listing, onDismissSheet: close });

  function turn(step: 1 | -1) {
    // Back from the first page looks up index -1, and Next from the last of five would look up
    // index 5. Both give undefined, which closes the sheet.
    const next = HOSTING_GUIDE_SCREEN_ORDER[HOSTING_GUIDE_SCREEN_ORDER.indexOf(screen) + step];
    if (next) setScreen(next);
    else close();
  }

  return (
    <View style={styles.guide}>
      <HostingGuideMobileHeader
        screen={screen}
        setScreen={setScreen}
        hasSeenScreen={hasSeenScreen}
        onClose={close}
      />
      <HostingGuidePage
        {...callbacks}
        variant="mobile"
        pageVariant={hostingGuideLabelToPageVariant(screen)}
        onNext={() => turn(1)}
        onBack={() => turn(-1)}
        onReachedPageEnd={() => markSeen(listingId, screen)}
        reword={(text) => wordGuide(text, listingType)}
      />
    </View>
  );
}

/**
 * One shared object for all listings without an entry. It is never written to, as markSeen copies
 * a record before it sets a flag.
 */
const NOTHING_SEEN = createInitialHasSeenScreen();

/** Tells the server once the host has read every page to its end. */
function useFinishedGuide(listingId: string, isRead: boolean) {
  const client = useApolloClient();
  // The reader has asked for neither, and hears of no failure.
  const { data } = useQuery(hostGuideQuery, { context: ownErrors.context });
  const [setIdempotencyKey] = useMutation(setIdempotencyKeyMutation, ownErrors);
  const key = data?.hostGuide.idempotencyKey;
  // Turns false again as soon as the listing is in finished, so reopening a finished guide sends
  // nothing.
  const isDue = useHostingGuideStore(({ finished }) => isRead && !finished.includes(listingId));

  // As an effect event it sees the current listingId and client, without either of them setting
  // off the effect below.
  const finish = useEffectEvent(async (idempotencyKey: string) => {
    // Comes before the request, so the badge goes even if the server refuses.
    hostProTabBadgesStore.getState().dismissHostingGuideBadge();
    const variables = { key: idempotencyKey, listingId: Number(listingId) };
    // What was not recorded is sent again when the guide is next opened.
    if (!readMutationAnswer(await setIdempotencyKey({ variables })).done) return;
    // Only after a confirmed answer: a listing marked too early would not be sent again.
    useHostingGuideStore.getState().markFinished(listingId);
    // The guide was one of the listing's to-dos.
    void refetchOpenQueries(client, [getManageListing]);
  });

  // The key and the last page can come in either order; whichever is later sets this off.
  useEffect(() => {
    if (key && isDue) void finish(key);
  }, [key, isDue]);
}

const hostGuideQuery: TypedDocumentNode<HostGuideQuery, HostGuideQueryVariables> = gql`
  query hostGuide {
    hostGuide { idempotencyKey }
  }
`;

const styles = StyleSheet.create({
  guide: { flex: 1, backgroundColor: colors['background-primary'] },
});
