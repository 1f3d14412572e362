/*
 * Shows one guest's details and joins them to the actions a host can take. A query by user id
 * supplies the panel; until it answers, a placeholder uses what the list row already held, and a
 * failure offers a retry. Favourite, block and note changes go through hooks bound to the same id.
 * The note editor lies over the panel and is mounted only while in use.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, ManageGuest, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, useAppNavigation } from '@/components';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SheetCross } from '@/components/sheet/SheetCross';
import { sheetCorners } from '@/components/sheet/sheetLook';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { type GuestRow, getManageGuest } from '@/screens/App/host/guests/manageGuestsDocuments';
import { EditNotesBottomsheet } from './EditNotesBottomsheet';
import { GuestDetailsSkeleton } from './GuestDetailsSkeleton';
import { toPanelReview } from './toPanelReview';
import { unsavedNotesStore } from './unsavedNotesStore';
import { useAskToBlock } from './useAskToBlock';
import { useFavoriteGuest } from './useFavoriteGuest';
import { useSaveGuestNote } from './useSaveGuestNote';

/**
 * `user` comes from the list and gives the id to ask for and the placeholder's name and photo. The
 * loaded panel reads the query's own user instead.
 */
type Props = { user: GuestRow['user']; close(): void };

export function GuestDetails({ user, close }: Props) {
  const userId = user.id;
  const navigation = useAppNavigation();
  const paddingBottom = useSafeAreaInsets().bottom + presets[4];
  // `notifyOnNetworkStatusChange` makes `loading` true again during a reload, so a retry swaps the
  // failure for the placeholder. The failure is drawn in this component, hence the request to skip
  // the generic handler.
  const { data, loading, reload } = useQuery(getManageGuest, {
    variables: { input: { userId } },
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  // Undefined until an answer is there. It is tested before `loading` further down, so details
  // already on the screen stay during a reload.
  const guest = data?.guestDetails;
  const { firstname = '', img_url, description } = guest?.user ?? {};

  // The hook is told the present state, which is false until the details load. That is why one
  // function can serve the panel for both adding and removing.
  const [toggleFavorite, isChangingFavorite] = useFavoriteGuest(userId, !!guest?.isFavorite);
  const saveNote = useSaveGuestNote(userId);
  const askToBlock = useAskToBlock({ id: userId, name: firstname });
  // The blocked ids are compared as numbers and `includes` does not convert, so the id '42' has to
  // become 42 to be found. The `user` in the selector is the one in the store, not the guest in
  // the props; with none there, the answer is false.
  const isBlocked = useUserStore(({ user }) => !!user?.blocked_user_ids.includes(Number(userId)));
  // Mounts the note editor, which opens by mounting. An unsaved text goes before the loaded note
  // as its start, even when that text is empty, since `??` passes over only null and undefined.
  const [isEditingNote, setIsEditingNote] = useState(false);

  // Closes the details before moving on, so that they do not stay open over the conversation. The
  // receiver is built from the loaded details, with empty strings for what is not known.
  function writeTo() {
    close();
    navigation.navigate('ConversationScreen', {
      receivers: [{ id: userId, firstName: firstname, lastName: '', imageUrl: img_url ?? '' }],
    });
  }

  return (
    <View style={styles.sheet}>
      <View style={styles.bar}>
        <SheetCross onPress={close} />
      </View>
      <BottomSheetScrollView bounces contentContainerStyle={{ flexGrow: 1, paddingBottom }}>
        {guest ? (
          <ManageGuest
            name={firstname}
            userProfileImage={img_url || undefined}
            bio={description ?? ''}
            notes={guest.note ?? ''}
            stats={guest.stats}
            reviews={guest.recentReviews.map(toPanelReview)}
            isFavorite={guest.isFavorite}
            isBlocked={isBlocked}
            onMessageGuest={writeTo}
            onAddToFavorites={toggleFavorite}
            onRemoveFromFavorites={toggleFavorite}
            isChangingFavorite={isChangingFavorite}
            onEditNote={() => setIsEditingNote(true)}
            onBlockUser={askToBlock}
          />
        ) : loading ? (
          <GuestDetailsSkeleton user={user} />
        ) : (
          <View style={styles.failed}>
            <FailedPageContext value>
              <LoadFailure
                message="This guest's details did not load."
                // Its failure comes back with the query.
                onRetry={reload}
              />
            </FailedPageContext>
          </View>
        )}
      </BottomSheetScrollView>
      {isEditingNote && (
        <EditNotesBottomsheet
          initialNote={unsavedNotesStore.getState().notes[userId]?.text ?? guest?.note ?? ''}
          onSaved={saveNote}
          onDiscard={() => unsavedNotesStore.getState().discard(userId)}
          onClose={() => setIsEditingNote(false)}
        />
      )}
    </View>
  );
}

/**
 * `failed` grows to fill the scroll view, whose content also has `flexGrow: 1`; without both, the
 * message would sit at the top instead of in the middle.
 */
const styles = StyleSheet.create({
  sheet: { ...sheetCorners, flex: 1, overflow: 'hidden', backgroundColor: colors['background-elevated'] },
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingVertical: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  failed: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
