/*
 * Opens a full-height sheet with one guest's details whenever a guest is passed in, and closes it
 * when the guest is taken away. The modal turns that prop into calls on the sheet and remembers
 * the last guest for the closing animation. Inside, the details are queried by id and shown as
 * panel, placeholder or failure. Changes to favourites, blocking and notes go to the server
 * through hooks, which then refresh the cached query, and so the panel. Two small mappers fit the
 * server's reviews to the panel.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  colors,
  GuestProfile,
  ManageGuest,
  type ManageGuestReviewProps,
  MIN_TARGET,
  presets,
  radius,
} from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheet,
  horizontalSpacing,
  type SheetHandle,
  SkeletonLoader,
  useAppNavigation,
} from '@/components';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { sheetCorners } from '@/components/sheet/parts/sheetLook';
import { unescapeContent } from '@/components/utils/text/unescapeContent';
import type { GetManageGuestQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { bookingReasonsIconMap, isBookingReasonIcon } from '@/domain/bookings/reasons/bookingReasonIcons';
import { type GuestRow, getManageGuest } from '@/screens/App/host/guests/manageGuestsDocuments';
import { EditNotesBottomsheet } from './EditNotesBottomsheet';
import { useAskToBlock, useFavoriteGuest, useSaveGuestNote } from './guestChanges';
import { unsavedNotesStore } from './unsavedNotesStore';

type Props = {
  /** Whose details are open, if any. */
  guest?: GuestRow['user'];
  /**
   * Comes from the sheet, also when the host closes it by the cross or the backdrop. The parent
   * must then clear `guest`, or choosing the same guest again would change nothing and leave the
   * sheet closed.
   */
  onClose(): void;
};

/** All that the host knows about one guest, over the whole screen. */
export function ManageGuestModal({ guest, onClose }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The last guest stays drawn while the sheet closes.
  const [shown, setShown] = useState(guest);
  // Setting state while rendering makes React start this render afresh before drawing the
  // children, so no frame shows the former guest. The comparison stops the loop. From guest A to
  // none, `shown` stays A; from there to B, it becomes B.
  if (guest && guest !== shown) setShown(guest);

  // Waits for the commit, when the sheet's ref is filled. It depends on `guest` and not on
  // `shown`, which never goes back to undefined and so could not close the sheet.
  useEffect(() => {
    if (guest) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [guest]);

  return (
    <BottomSheet
      isModal
      rawContent
      forwardRef={sheet}
      accessibilityLabel="Guest details"
      snapPoints={['100%']}
      backdropBehavior="close"
      onClose={onClose}
    >
      {shown && <GuestDetails key={shown.id} user={shown} close={() => sheet.current?.dismiss()} />}
    </BottomSheet>
  );
}

type GuestDetailsProps = { user: GuestRow['user']; close(): void };

/**
 * Keyed by the guest's id in the modal, so another guest gets a fresh instance and an open note
 * editor is not carried over.
 */
function GuestDetails({ user, close }: GuestDetailsProps) {
  const userId = user.id;
  const navigation = useAppNavigation();
  const paddingBottom = useSafeAreaInsets().bottom + presets[4];
  // `cache-and-network` draws cached details at once and still asks the server at each mount.
  // `loading` may be true meanwhile, which is why the panel is chosen by `guest` first and the
  // placeholder only without it.
  const { data, loading, reload } = useQuery(getManageGuest, {
    variables: { input: { userId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  const guest = data?.guestDetails;
  const { img_url, description } = guest?.user ?? {};
  // A missing or blank name becomes "Guest", and the same word then serves the panel, the block
  // question and the conversation.
  const firstname = guest?.user.firstname?.trim() || 'Guest';

  // The flag decides whether a press adds or removes. It turns only once the refreshed details are
  // in the cache, not at the press itself.
  const [toggleFavorite, isChangingFavorite] = useFavoriteGuest(userId, !!guest?.isFavorite);
  // The editor closes without waiting for this. Until the server has confirmed the note and the
  // details have come back, the text stays in the unsaved notes, from which the next edit starts.
  const saveNote = useSaveGuestNote(userId);
  const askToBlock = useAskToBlock({ id: userId, name: firstname });
  const isBlocked = useUserStore(({ user }) => !!user?.blocked_user_ids.includes(Number(userId)));
  // Goes back to false only after the editor's sheet has closed; unmounting it sooner would cut
  // the closing short.
  const [isEditingNote, setIsEditingNote] = useState(false);

  // Also marks the thread as one in which the user is the host.
  function writeTo() {
    close();
    navigation.navigate('ConversationScreen', {
      receivers: [{ id: userId, firstName: firstname, lastName: '', imageUrl: img_url ?? '' }],
      isHostForThread: true,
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
              <LoadFailure message="This guest's details did not load." onRetry={reload} />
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
 * Taken from the generated query type, so a change to the query's review fields shows up here as a
 * type error.
 */
type GuestReview = GetManageGuestQuery['guestDetails']['recentReviews'][number];

/**
 * An empty image address becomes undefined, so the panel sees no image rather than an empty one.
 */
const toPanelReview = (review: GuestReview): ManageGuestReviewProps => ({
  name: review.name,
  userProfileImage: review.profileImage || undefined,
  stars: review.rating,
  description: unescapeContent(review.comment),
  timeString: review.relativeTime,
  reason: toPanelReason(review),
});

/**
 * No reason, an empty one and "Other" all leave the line out, as they tell the host nothing. An
 * unknown icon costs only the icon: "Birthday" with a name outside the map still gives the label
 * "Birthday".
 */
function toPanelReason({ reason, reasonIcon }: GuestReview): ManageGuestReviewProps['reason'] {
  if (!reason || reason === 'Other') return undefined;
  return {
    label: reason,
    icon: isBookingReasonIcon(reasonIcon) ? bookingReasonsIconMap[reasonIcon] : undefined,
  };
}

/**
 * The widths double as keys, so a sixth row needs a width not yet in the list.
 */
const STATS = [64, 72, 88, 136, 144];

/** With the guest's name and photo, which the list has told. */
const GuestDetailsSkeleton = ({ user }: { user: GuestRow['user'] }) => (
  <View role="progressbar" aria-label="Loading this guest's details">
    <GuestProfile image={user.img_url ?? undefined} name={user.firstname}>
      <View style={styles.bio}>
        <Line width={180} />
        <Line width={120} />
      </View>
    </GuestProfile>
    <View style={[styles.section, styles.actions]}>
      <SkeletonLoader height={MIN_TARGET} style={styles.action} />
      <SkeletonLoader height={MIN_TARGET} style={styles.action} />
    </View>
    <View style={[styles.section, styles.actions]}>
      <SkeletonLoader height={MIN_TARGET} style={styles.action} />
    </View>
    {STATS.map((width) => (
      <View key={width} style={[styles.section, styles.stat]}>
        <Line width={width} />
        <Line width={48} />
      </View>
    ))}
  </View>
);

const Line = ({ width }: { width: DimensionValue }) => (
  <SkeletonLoader width={width} height={14} style={styles.line} />
);

/**
 * The `bio` placeholder is 3 + 14 + 6 + 14 + 3 = 40 high: two bars, the gap and the padding.
 * `stat` must follow `section` where both apply, for its own padding to win.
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
  bio: { alignItems: 'center', gap: 6, paddingVertical: 3 },
  line: { borderRadius: radius.sm },
  section: {
    marginHorizontal: 20,
    paddingVertical: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors['border-secondary'],
  },
  actions: { flexDirection: 'row', gap: 12 },
  action: { flex: 1, borderRadius: radius.md },
  stat: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 21 },
});
