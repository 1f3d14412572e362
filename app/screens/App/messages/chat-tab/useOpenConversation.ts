import { useCallback, useLayoutEffect, useRef } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import type { ConversationListItem } from './conversationListQuery';
import { defaultParticipantValues } from './defaultParticipantValues';
import { getMessageDetails } from './getMessageDetails';
import { findUnreadRoomIds, markRead, roomIdOf } from './listedConversations';
import type { ConversationList } from './useConversationList';

type List = Pick<ConversationList, 'change' | 'data' | 'foundFor'>;

const unreadOf = ({ data }: List) => findUnreadRoomIds(data, userStore.getState().user?.id);

/** What a search has found does not tell whether anything else is unread. */
const isWhole = ({ foundFor }: List) => foundFor === '';

/** Opens conversations. The function stays the same, so that a row is drawn anew only for news of its own. */
export function useOpenConversation(list: List) {
  const latest = useRef(list);
  useLayoutEffect(() => {
    latest.current = list;
  });

  return useCallback((item: ConversationListItem) => {
    const roomId = roomIdOf(item);
    const unreadRoomIds = unreadOf(latest.current);
    if (unreadRoomIds.includes(roomId)) trackView(item);

    RootNavigation.navigate('ConversationScreen', {
      receivers: [defaultParticipantValues(item.participant)],
      roomId,
      isHostForThread: getMessageDetails(item).isHost,
      // By what is listed then: more may have come since the press.
      onRead() {
        const unread = unreadOf(latest.current);
        if (isWhole(latest.current) && unread.every((id) => id === roomId))
          appStore.getState().setHasUnreadMessages(false);
        if (unread.includes(roomId)) latest.current.change((data) => markRead(data, roomId));
      },
      onUnread() {
        latest.current.change((data) => markRead(data, roomId, false));
        appStore.getState().setHasUnreadMessages(true);
      },
      specialOfferOriginalPrice: 0,
      unreadRoomIds: isWhole(latest.current) ? unreadRoomIds : undefined,
      messageId: item.message.id,
      bookingStatus: item.bookingForChat?.status ?? undefined,
    });
  }, []);
}

function trackView({ message, participant }: ConversationListItem) {
  const { user } = userStore.getState();
  SegmentService.client?.userViewedMessage({
    messageText: message.message,
    senderFirstName: participant.firstName,
    senderLastName: participant.lastName,
    senderProfilePhotoURL: participant.imageUrl ?? '',
    senderUserId: Number(participant.id) || 0,
    roomId: Number(message.roomId),
    recipientFirstName: user?.firstname,
    recipientProfilePhotoURL: user?.img_url,
    recipientUserId: Number(user?.id),
  });
}
