/*
 * Asks a host about the off season in a sheet, and either records an answer or lets the host close
 * it without one. Both answering buttons end in answer(), which stores the popup value and
 * dismisses the sheet; the date button first makes sure that the listings and the selected one are
 * known, and afterwards navigates to GoOffseason. The ref hasAnswered joins the two halves:
 * answer() sets it, and the sheet's onDismiss reads it to decide whether the queue hears that this
 * sheet is done.
 */
import { colors, presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { useSubmit } from '@/components/form/useSubmit';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { findCover } from '@/components/image/findCover';
import { CloseCorner } from '@/components/sheet/parts/SheetCross';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { CustomSheet } from '@/components/sheet/snapping/CustomSheet';
import { horizontalSpacing } from '@/components/theme/spacing';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { tellUndone } from '@/core/toast/tellRefusal';
import { myActivePoolsWithImages } from '@/domain/hosting/my-listings/hostListingDocuments';
import {
  knowsServerSelectedListing,
  prefetchHostSelectedListing,
  readServerSelectedListingId,
} from '@/domain/hosting/selected-listing/hostSelectedListing';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { OffSeasonTips } from '@/domain/listing-availability/off-season/OffSeasonTips';
import { isOnlyLive } from '@/domain/listings/ListingStatus';
import { useRisingSheet } from './useRisingSheet';

const SNAP_POINTS = ['90%'];

/**
 * Asks in autumn whether the host closes for the winter. Closed without an answer, it comes again another time, and
 * until then no other sheet takes its place.
 */
export function GoingOffSeasonSheet({ onDismiss }: QueuedSheetProps) {
  const { sheet, hasCome } = useRisingSheet(true, onDismiss);
  const { bottom } = useSafeAreaInsets();
  const client = useApolloClient();
  const navigation = useAppNavigation();
  const { setPopupValue } = useSeePopup();
  const { data } = useQuery(myActivePoolsWithImages, {
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  // Leaves hasAnswered untouched, so the corner cross alone ends the sheet without releasing the
  // queue.
  const close = () => sheet.current?.dismiss();
  // A ref rather than state, as the dismissal must see the new value even if no render came after
  // answer().
  const hasAnswered = useRef(false);

  function answer() {
    // Has to be set before close(), or the dismissal would count as unanswered and onDismiss would
    // not reach the queue.
    hasAnswered.current = true;
    // If this fails, the question only comes once more.
    setPopupValue(PopupNames.OFFSEASON).catch(() => {});
    close();
  }

  const [setDates, isLoading] = useSubmit(async (isInFront) => {
    // The button can be pressed before the query has delivered, so the same document is then asked
    // for and awaited here.
    const answered = data ?? (await askServer(client, myActivePoolsWithImages, {}));
    const live = answered?.myPoolsQuery?.filter(isOnlyLive) ?? [];
    const { selectedListingId: pickedId } = listingStore.getState();
    // Without a pick on this phone, the server's selection must be fetched before it is read from
    // the client further down.
    if (!pickedId) await prefetchHostSelectedListing(client);
    // The waits above may outlast the host's stay, and then nothing may be recorded and nobody
    // sent to another screen.
    if (!isInFront()) return;
    // Two live listings with no known selection would leave the choice to chance, so that case
    // stops before answer() and the question stays open.
    const isClear = !!pickedId || live.length < 2 || knowsServerSelectedListing(client);
    if (tellUndone({ done: !!answered && isClear }, 'Your listings did not load')) return;
    answer();
    // Until the host picks a listing on this phone, it is the one that they picked last elsewhere.
    const selectedId = pickedId ?? readServerSelectedListingId(client);
    // With live listings 2 and 3, a selected 3 gives 3, while a selected 1 that is not live gives
    // 2, the first. With no live listing the question is answered all the same, but nothing is
    // opened.
    const listing = live.find(({ id }) => id === selectedId) ?? live[0];
    if (!listing) return;
    const { id, images } = listing;
    navigation.navigate('GoOffseason', { listing: { id, cover_image_url: findCover(images)?.url } });
  });

  return (
    hasCome && (
      <CustomSheet
        sheetRef={sheet}
        isModal
        customContent
        snapPoints={SNAP_POINTS}
        handleComponent={null}
        backdropBehavior="none"
        accessibilityLabel="Are you going off season soon?"
        onDismiss={() => hasAnswered.current && onDismiss()}
        customStyle={styles.flush}
      >
        <ScrollBody showsVerticalScrollIndicator={false} contentContainerStyle={styles.tips}>
          <OffSeasonTips isModal />
        </ScrollBody>
        <View style={[styles.buttons, { paddingBottom: bottom + presets[3] }]}>
          <Button preset="fullWidthBlack" text="Set off season date" loading={isLoading} onPress={setDates} />
          <Button
            preset="fullWidthGhost"
            text="I plan to stay open all year"
            textStyle={styles.quiet}
            onPress={answer}
          />
        </View>
        <CloseCorner onPress={close} />
      </CustomSheet>
    )
  );
}

const styles = StyleSheet.create({
  flush: { paddingBottom: 0 },
  tips: { paddingTop: presets[4], paddingBottom: presets[4] },
  buttons: { gap: presets[1], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  quiet: { color: colors['text-secondary'] },
});
