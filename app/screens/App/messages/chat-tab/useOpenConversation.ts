/*
 * Opens a conversation's screen from its row and lets that screen report back what was read. The
 * returned callback has no dependencies, so it reaches the list through a ref that a layout effect
 * renews after each render. onRead and onUnread travel with the navigation params and change
 * whichever list is current when they are called.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import type { ConversationListItem } from './conversationListQuery';
import { defaultParticipantValues } from './defaultParticipantValues';
import { getMessageDetails } from './getMessageDetails';
import { findUnreadRoomIds, markRead, roomIdOf } from './listedConversations';
import type { ConversationList } from './useConversationList';

type List = Pick<ConversationList, 'change' | 'data'>;

const unreadOf = ({ data }: List) => findUnreadRoomIds(data, userStore.getState().user?.id);

/** Opens conversations. The function stays the same, so that a row is drawn anew only for news of its own. */
export function useOpenConversation(list: List) {
  const latest = useRef(list);
  useLayoutEffect(() => {
    latest.current = list;
  });

  return useCallback((item: ConversationListItem) => {
    const roomId = roomIdOf(item);
    // This is a function and not a value because onRead may be called long after the press, when
    // the list has changed.
    const isUnread = () => unreadOf(latest.current).includes(roomId);
    // The view is tracked before navigating, while the row still counts as unread. Opening a
    // conversation that has been read is not tracked.
    if (isUnread()) trackView(item);

    RootNavigation.navigate('ConversationScreen', {
      receivers: [defaultParticipantValues(item.participant)],
      roomId,
      isHostForThread: item.bookingForChat ? getMessageDetails(item).isHost : undefined,
      onRead() {
        // markRead makes a new item each time, so a row that is already read is left alone and
        // keeps its identity.
        if (isUnread()) latest.current.change((data) => markRead(data, roomId));
      },
      onUnread: () => latest.current.change((data) => markRead(data, roomId, false)),
      specialOfferOriginalPrice: 0,
      messageId: item.message.id,
      bookingStatus: item.bookingForChat?.status ?? undefined,
    });
  }, []);
}

/**
 * A participant's id that is no number is sent as 0 rather than NaN.
 */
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
