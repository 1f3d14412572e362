/*
 * Joins the card, the invite sheet and the friends sheet of one list. A press on the card either
 * navigates away or opens one of the sheets through its handle. The sheets call back for the
 * message to send and for removals, which are run and tracked here. The list stays a prop
 * throughout, so a changed set of friends shows once the parent passes it.
 */
import { type Ref, useRef, useState } from 'react';
import { type SheetHandle, useAppNavigation } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingTypeName } from '@/core/enums/listing';
import { getCollectionTrackAttributes } from '@/domain/favorites/favoriteTracking';
import { removeFriends } from '@/domain/favorites/listChanges';
import { InviteCard } from './InviteCard';
import { InviteFriends } from './InviteFriends';
import { ShareMode, Steps } from './inviteSteps';
import type { SharedList } from './SharedList';

/**
 * The word "pool" is the one wordForSpace exchanges: a tennisCourt turns "a pool" into "a space".
 */
const MESSAGE = 'SOS. Help me pick a pool on Lagunex!';

type Props = {
  /** Absent while it loads. */
  favoriteList?: SharedList;
  isCollaborator?: boolean;
  /** What friends are asked to help with. A pool by default. */
  listingType?: ListingTypeName;
  /** Only the sheets, without the card. */
  hideContent?: boolean;
  /** Opens the invite sheet. */
  incomingRef?: Ref<SheetHandle>;
};

/** A list's invitation card, with the sheets in which it is shared and its friends are kept. */
export function FavoriteListInvite({
  favoriteList,
  isCollaborator,
  listingType,
  hideContent,
  incomingRef = null,
}: Props) {
  const navigation = useAppNavigation();
  const inviteSheet = useSheetHandle(incomingRef);
  const friendsSheet = useRef<SheetHandle>(null);
  const [isRemoving, setIsRemoving] = useState(false);
  const friends = favoriteList?.collaborators ?? [];
  // Without it the sheet skips the choice of mode, and the message carries share_url, as it also
  // does for View and for no mode at all.
  const inviteUrl = favoriteList?.invite_url;

  // The server alone decides who may invite: by whether it gives a link for that.
  const generateMessage = (shareMode: ShareMode | undefined) => ({
    messageText: wordForSpace(MESSAGE, listingType),
    shareURL: (shareMode === ShareMode.Collaborate && inviteUrl) || favoriteList?.share_url,
  });

  // A collaborator needs no list to go on, so that case comes first. An owner with one friend gets
  // the friends sheet; an owner with none, or a viewer of a list with five, gets the invite sheet.
  function handlePress() {
    if (isCollaborator) return navigation.navigate('GuestView', { screen: 'TodayTab' });
    if (!favoriteList) return;
    SegmentService.client?.userPressedInviteAndManageFriendsToFL(getCollectionTrackAttributes(favoriteList));
    const sheet = favoriteList.is_owner && friends.length > 0 ? friendsSheet : inviteSheet;
    sheet.current?.present();
  }

  async function handleRemoval(ids: number[]) {
    if (!favoriteList || isRemoving) return;
    setIsRemoving(true);
    const { done } = await removeFriends(favoriteList.id, ids);
    setIsRemoving(false);
    // On failure the sheet stays open and nothing is tracked, so the guest can try again.
    if (!done) return;
    // This favoriteList is still the one from before the removal, so the removed ids are filtered
    // out by hand: removing 7 from 7 and 8 reports 8.
    const attributes = getCollectionTrackAttributes(favoriteList);
    SegmentService.client?.userPressedRemoveFriendsFromFL({
      ...attributes,
      removedUserIds: ids,
      betaUserIds: attributes.betaUserIds.filter((id) => !ids.includes(id)),
    });
    friendsSheet.current?.dismiss();
  }

  return (
    <InviteFriends
      sheetRef={inviteSheet}
      initialStep={inviteUrl ? Steps.ChooseHow : Steps.SelectMethod}
      generateMessageCallback={generateMessage}
      invitees={friends}
      inviteesSheetRef={friendsSheet}
      hideContent={hideContent}
      removingInvitees={isRemoving}
      onRemoveInvitees={handleRemoval}
      collection={favoriteList}
    >
      <InviteCard favoriteList={favoriteList} isCollaborator={isCollaborator} onPress={handlePress} />
    </InviteFriends>
  );
}
