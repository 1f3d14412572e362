/*
 * Joins the data of one conversation to the list that draws it. useConversationMessages supplies
 * the messages grouped by day, and what it learns of the room and the other person is handed up
 * through callbacks. From the same days findNewest picks the newest ids, which decide where bubble
 * tails go and, through useArrival, when the booking is fetched again or a message is read aloud.
 * MessageScroller reports back whether the reader is away from the bottom, and that holds back
 * automatic scrolling.
 */
import {
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { AccessibilityInfo, type SectionListProps } from 'react-native';
import { HostPressedSendSpecialOfferFromMessagesEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { useUserStore } from '@/core/stores/userStore';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { useConversationMessageCTA } from '@/screens/App/messages/booking/useConversationMessageCTA';
import type { MessageDay } from '@/screens/App/messages/conversation/data/groupByDay';
import {
  type HeldMessage,
  isPending,
  isSystemMessage,
} from '@/screens/App/messages/conversation/data/reconcileMessages';
import { useConversationMessages } from '@/screens/App/messages/conversation/data/useConversationMessages';
import { trackViewedProfile } from '@/screens/App/messages/conversation/trackViewedProfile';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { openSpecialOffer } from '@/screens/App/messages/special-offers/openSpecialOffer';
import { EmptyConversation } from './EmptyConversation';
import { MessageScroller, type MessageSectionList, Newest } from './MessageScroller';
import { placeMessage } from './placeMessage';
import { SystemMessageRow } from './SystemMessageRow';
import { UserMessageRow } from './UserMessageRow';

type Id = string | number;

type ConversationMessagesListHandle = { refresh(): void };

type Props = {
  ref?: Ref<ConversationMessagesListHandle>;
  sectionListRef: RefObject<MessageSectionList | null>;
  otherParticipantId: string;
  booking?: ChatBooking;
  loadingBooking: boolean;
  refetchBooking(): void;
  onShowInquiry(inquiry: Reservation): void;
  /** Absent where nobody knows which of the two is the host. */
  isHost?: boolean;
  roomId?: Id;
  /** The conversation's last message, as its opener knew it. */
  messageId?: Id;
  loadingSendMessage: boolean;
  /**
   * Compared with message ids, so an entry here marks exactly that bubble as failed.
   */
  failedIds: readonly string[];
  /** Nothing can reach the other person any more. */
  isBlocked: boolean;
  retry(messageId: string): void;
  otherPartyIsTyping: boolean;
  scrollToBottom(isAnimated?: boolean): void;
  setOtherParticipant(participant?: UserEntity): void;
  onRoomIdResolved(roomId?: string): void;
  onOtherPartyMessage(): void;
  onRead?(): void;
};

/** All that the two and the marketplace have written, the newest at the bottom. */
export function ConversationMessagesList({
  ref,
  sectionListRef,
  otherParticipantId,
  booking,
  loadingBooking,
  refetchBooking,
  onShowInquiry,
  isHost,
  roomId,
  messageId,
  loadingSendMessage,
  failedIds,
  isBlocked,
  retry,
  otherPartyIsTyping,
  scrollToBottom,
  setOtherParticipant,
  onRoomIdResolved,
  onOtherPartyMessage,
  onRead,
}: Props) {
  const user = useUserStore((state) => state.user);
  // Set by MessageScroller as one scrolls. It starts false because the list opens at the newest
  // message.
  const [isAway, setAway] = useState(false);

  const conversation = useConversationMessages({
    otherParticipantId,
    isHost,
    onRead,
    onOtherPartyMessage,
    // Whoever reads older messages is told of new ones, but not torn away.
    scrollToBottom: (isAnimated) => !isAway && scrollToBottom(isAnimated),
  });
  const { messagesByDay, latestSentMessage, otherParticipant, markAsRead } = conversation;
  useRealtimeResync(conversation.resyncConversation);
  useImperativeHandle(ref, () => ({ refresh: conversation.refreshConversation }));

  // Hands the result up after rendering. The callbacks are dependencies here and below, so the
  // parent must keep them stable, or the effects run again with each render.
  useEffect(() => setOtherParticipant(otherParticipant), [otherParticipant, setOtherParticipant]);
  useEffect(() => onRoomIdResolved(conversation.roomId), [conversation.roomId, onRoomIdResolved]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each conversation is read
  useEffect(() => markAsRead(), [markAsRead, otherParticipantId]);

  // Whoever types has read what there is, and the server does not tell of that by itself.
  const askWhetherRead = useEffectEvent(() => {
    // Once the latest sent message has a readAt there is nothing left to learn, so no request is
    // made.
    if (latestSentMessage && !latestSentMessage.readAt) void conversation.resyncConversation();
  });
  // Runs when the typing state changes, not with each new message; the effect event still sees the
  // latest messages without being a dependency.
  useEffect(() => {
    if (otherPartyIsTyping) askWhetherRead();
  }, [otherPartyIsTyping]);

  const newest = findNewest(messagesByDay, user?.id);
  // The room id stands for a finished first load. Until it is there, useArrival records ids but
  // reports none of them.
  const isLoaded = !!conversation.roomId;
  // With each new step, the booking has changed.
  useArrival(newest.step, isLoaded, refetchBooking);
  // Screen readers hear what the other person or the marketplace wrote, but not the user's own
  // messages.
  useArrival(newest.received, isLoaded, () => {
    // Only the newest day is searched. If the newest received entry belongs to an earlier day,
    // nothing is found and nothing is announced.
    const message = messagesByDay[0]?.data.find(({ id }) => id === newest.received);
    if (message) AccessibilityInfo.announceForAccessibility(message.message);
  });

  const { navigateToCTA, loadingMessageId } = useConversationMessageCTA({
    onShowInquiry,
    // The room given by the opener comes first; the one the hook found serves where the opener
    // knew none.
    onShowSpecialOffer: (reservation) =>
      openSpecialOffer({
        otherParticipant,
        roomId: roomId ?? conversation.roomId,
        messageId,
        booking: reservation,
        enteredFrom: EnteredFrom.Messages,
      }),
  });

  // Shapes the stored user like the other participant, so that a row can take either as its
  // sender. It stays empty while nobody is signed in.
  const currentUser = user && {
    __typename: 'UserEntity' as const,
    id: user.id,
    firstName: user.firstname ?? '',
    lastName: user.lastname ?? '',
    imageUrl: user.img_url,
  };
  // An unknown role counts as guest here and in system rows, whereas UserMessageRow receives
  // isHost as it is and can tell unknown from false.
  const onProfileLoaded = trackViewedProfile(!!isHost, booking);
  const renderItem: SectionListProps<HeldMessage, MessageDay>['renderItem'] = ({ item, index, section }) => {
    // System entries go first because they need no sender, and so appear even before the other
    // participant is known.
    if (isSystemMessage(item)) {
      return (
        <SystemMessageRow
          message={item}
          isHost={!!isHost}
          isLoading={loadingMessageId === item.id}
          navigateToCTA={navigateToCTA}
        />
      );
    }
    // The sender id may be a number while the user's id is a string, so 42 must become "42" before
    // a strict comparison can match.
    const isOwn = String(item.senderId) === user?.id;
    const sender = isOwn ? currentUser : otherParticipant;
    // A bubble needs both people. Until they are known the row stays empty, and it fills in on a
    // later render.
    if (!sender || !currentUser) return null;
    // Each writer's newest bubble carries the tail, but the other person's loses it while the
    // typing indicator stands below. The read mark goes to the latest sent message alone.
    return (
      <UserMessageRow
        {...placeMessage(section.data, index)}
        message={item}
        sender={sender}
        currentUser={currentUser}
        isHost={isHost}
        booking={booking}
        hasTail={item.id === newest.self || (item.id === newest.other && !otherPartyIsTyping)}
        isRead={item.id === latestSentMessage?.id && !!item.readAt}
        isFaded={loadingSendMessage && isPending(item)}
        hasFailed={failedIds.includes(item.id)}
        isBlocked={isBlocked}
        retry={retry}
        onProfileLoaded={onProfileLoaded}
      />
    );
  };

  // Newest is drawn here too, so that typing shows even before the first message exists.
  if (messagesByDay.length === 0) {
    return (
      <>
        <EmptyConversation
          isLoading={conversation.loadingConversation || loadingBooking}
          hasFailed={conversation.hasFailed}
          isUnknownPerson={conversation.isUnknownPerson}
          firstName={otherParticipant?.firstName}
          onRetry={conversation.refreshConversation}
        />
        <Newest isTyping={otherPartyIsTyping} />
      </>
    );
  }

  // Older messages also count as expected while the first load is running and no room is known,
  // which keeps the spinner at the top of the list.
  return (
    <MessageScroller
      ref={sectionListRef}
      days={messagesByDay}
      newestReceivedId={newest.received}
      renderItem={renderItem}
      isTyping={otherPartyIsTyping}
      hasFailed={conversation.hasFailed}
      onRetry={conversation.refreshConversation}
      hasOlder={conversation.hasMoreMessages || (conversation.loadingConversation && !isLoaded)}
      isAway={isAway}
      onAway={setAway}
      onDrag={() => conversation.setShouldLoadMoreOnEndReached(true)}
      onEndReached={conversation.onEndReached}
    />
  );
}

/** Tells of each newest entry that comes while the conversation is open, and not of those it opens with. */
function useArrival(newestId: string | undefined, isLoaded: boolean, onArrival: () => void) {
  // Holds the values of the previous run. A ref is enough, since changing them need not draw
  // anything.
  const known = useRef({ newestId, isLoaded });
  const handleArrival = useEffectEvent(onArrival);

  useEffect(() => {
    // The earlier isLoaded counts, not the current one. Going from (none, false) to ("7", true) is
    // the opening load and stays silent; going on to ("9", true) calls onArrival.
    const isNews = known.current.isLoaded && newestId !== known.current.newestId;
    // Must follow the comparison above, which would otherwise find the new id equal to itself.
    known.current = { newestId, isLoaded };
    if (isNews) handleArrival();
  }, [newestId, isLoaded]);
}

type NewestIds = {
  /** What each of the two wrote last. */
  self?: string;
  other?: string;
  /** What the marketplace wrote last. */
  step?: string;
  /** The last entry that is not the user's own. */
  received?: string;
};

/** The ids of the newest entries of a conversation. */
function findNewest(days: readonly MessageDay[], userId?: string): NewestIds {
  // Relies on the days and the messages within them running from newest to oldest.
  const newest: NewestIds = {};
  for (const { data } of days) {
    for (const message of data) {
      const writer = isSystemMessage(message)
        ? 'step'
        : String(message.senderId) === userId
          ? 'self'
          : 'other';
      // The first id found for a writer stays, as ??= fills only an empty field. For own "9",
      // other "8", own "7" this gives self "9", other "8" and received "8".
      newest[writer] ??= message.id;
      if (writer !== 'self') newest.received ??= message.id;
    }
  }
  return newest;
}
