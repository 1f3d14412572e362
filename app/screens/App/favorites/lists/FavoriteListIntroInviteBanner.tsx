import { colors, evenLines, presets, Spacer, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GenericWave, horizontalSpacing, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { FavoriteListInviteSheetsService } from '@/domain/favorites/FavoriteListInviteSheetsService';
import { FAVORITES_GATE } from '@/domain/favorites/favoritesGate';
import { FavoriteListManagement } from '@/domain/favorites/sheets/FavoriteListManagement';
import { ManageCollectionsSheet } from '@/domain/favorites/sheets/ManageCollectionsSheet';
import { InvitePicture } from '@/screens/App/favorites/sharing/InvitePicture';
import { WhitePill } from '@/screens/App/favorites/sharing/WhitePill';
import {
  dismissSheet,
  FAVORITED_FROM,
  handleListCreation,
  presentSheet,
  shareFavoriteCollection,
  TestIds,
} from './listIntro';
import { PAGE_COLOR } from './pageColor';

/** Leads to a list that friends fill together. */
export function FavoriteListIntroInviteBanner() {
  const { onNeedsAuthOrCompletion } = useNeedsAuth(FAVORITES_GATE);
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
            closeCreateSheet: () => dismissSheet(createSheet),
            openAddToListFlow: () => presentSheet(listsSheet),
          })
        }
      />
    </>
  );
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
