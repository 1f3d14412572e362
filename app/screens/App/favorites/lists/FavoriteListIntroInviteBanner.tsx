/*
 * Invites the guest to fill a list with friends and runs the sheets for it. A press on the pill
 * goes through the sign-in gate and then opens the sheet of lists. From there a list can be
 * shared, or the sheet for a new one opened. After a creation that second sheet closes and the
 * first is presented again, so the new list can be picked for sharing. The functions at the end
 * hold these steps and get their effects as arguments, so they can run without the component.
 */
import { colors, evenLines, presets, Spacer, Text } from 'korvane';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GenericWave, horizontalSpacing, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import {
  FavoriteListInviteSheetsService,
  type InviteRequest,
} from '@/domain/favorites/FavoriteListInviteSheetsService';
import type { FavoritedFrom } from '@/domain/favorites/favoritedFrom';
import { FAVORITES_GATE } from '@/domain/favorites/favoritesGate';
import type { FavCollection } from '@/domain/favorites/favoritesStore';
import { FavoriteListManagement } from '@/domain/favorites/sheets/FavoriteListManagement';
import { ManageCollectionsSheet } from '@/domain/favorites/sheets/ManageCollectionsSheet';
import { InvitePicture } from '@/screens/App/favorites/sharing/InvitePicture';
import { WhitePill } from '@/screens/App/favorites/sharing/WhitePill';
import { PAGE_COLOR } from './pageColor';

/** Leads to a list that friends fill together. */
export function FavoriteListIntroInviteBanner() {
  // The action is handed to the gate and not run directly, so it is the gate that decides when the
  // sheet may open.
  const { onNeedsAuthOrCompletion } = useNeedsAuth(FAVORITES_GATE);
  // Both sheets are mounted with the banner and opened through these refs, so moving between them
  // needs no state and no redraw.
  const listsSheet = useRef<SheetHandle>(null);
  const createSheet = useRef<SheetHandle>(null);

  return (
    <>
      <GenericWave
        waveInversed
        fillColor={colors['accent-500']}
        overrideWaveColor={PAGE_COLOR}
        childrenStyle={styles.band}
      >
        <View style={styles.row}>
          <View style={styles.words}>
            <Text weight="extrabold" color="white" style={evenLines}>
              Invite friends to add to the list!
            </Text>
            <Spacer height={3} />
            <WhitePill
              testID={TestIds.cta}
              onPress={() => onNeedsAuthOrCompletion(() => presentSheet(listsSheet))}
            >
              Create a list with friends
            </WhitePill>
          </View>
          <InvitePicture />
        </View>
      </GenericWave>
      <ManageCollectionsSheet
        forwardRef={listsSheet}
        favoritedFrom={FAVORITED_FROM}
        onCreate={() => presentSheet(createSheet)}
        onShare={(favoriteList) =>
          shareFavoriteCollection(favoriteList, {
            // Read at the time of the press. Without an analytics client nothing is reported, and
            // the sharing goes on all the same.
            trackShare: (list) => SegmentService.client?.userPressedShareFavoriteListFromSearch(list),
            showInviteFriends: FavoriteListInviteSheetsService.getInstance().showInviteFriends,
          })
        }
        onSaveComplete={() => dismissSheet(listsSheet)}
      />
      <FavoriteListManagement
        sheetRef={createSheet}
        favoritedFrom={FAVORITED_FROM}
        onCreation={() =>
          handleListCreation({
            // The helper closes this one before it presents the other.
            closeCreateSheet: () => dismissSheet(createSheet),
            openAddToListFlow: () => presentSheet(listsSheet),
          })
        }
      />
    </>
  );
}

/** What the sheets of this screen report as their origin. */
export const FAVORITED_FROM = 'favorites' satisfies FavoritedFrom;

/**
 * The component above reads these constants only when it renders. By then the whole module has
 * run, so they may stand below it.
 */
export const TestIds = { cta: 'FavoriteListIntroInviteBannerCTA' } as const;

type Sheet = RefObject<SheetHandle | null>;

/**
 * Does nothing while the sheet is not mounted, since the ref is then null.
 */
export const presentSheet = (sheet: Sheet) => sheet.current?.present();
export const dismissSheet = (sheet: Sheet) => sheet.current?.dismiss();

type Sharing = {
  trackShare(list: { favoriteCollectionId: number }): void;
  showInviteFriends(request: InviteRequest): void;
};

export function shareFavoriteCollection(
  favoriteList: FavCollection,
  { trackShare, showInviteFriends }: Sharing,
) {
  // Reports the press itself, before the invite opens, so it counts even if the guest then sends
  // nothing.
  trackShare({ favoriteCollectionId: favoriteList.id });
  // The list is passed on whole, whereas the report gets only its id. The request marks the guest
  // as not a collaborator.
  showInviteFriends({ favoriteList, isCollaborator: false });
}

type Creation = { closeCreateSheet(): void; openAddToListFlow(): void };

/** The new list is shown at once among the others. */
export function handleListCreation({ closeCreateSheet, openAddToListFlow }: Creation) {
  // The create sheet is told to close first, so the list sheet is not presented on top of one that
  // is meant to stay. Neither call is awaited, so the second does not wait for the closing to end.
  closeCreateSheet();
  openAddToListFlow();
}

const styles = StyleSheet.create({
  band: { paddingVertical: presets[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  // The picture gives way to the button.
  words: { flex: 1, minWidth: 214 },
});
