/*
 * Keeps the messages with one other person in the conversation store and hands them out grouped by
 * day. They come in by three ways: pages loaded on opening and on dragging, a catch-up after a
 * reconnect or a new subscription, and live events from the user's own channel. Work that outlasts
 * a change of person is checked for lateness before it alerts or sends a receipt. Opening has to
 * mark the conversation as open before loading it, and live messages wait until the first page has
 * told the room.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { TIME_SHOW_ALERT } from '@/core/constants';
import { onReconnect, useOutage } from '@/core/graphql/connectionStore';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { pusher } from '@/core/realtime/pusher';
import type { RealtimeEvents, RealtimeMessage } from '@/core/realtime/RealtimeEvents';
import { refreshUnread } from '@/core/realtime/refreshUnread';
import { isRecordAwaited } from '@/core/session/cachedQuery';
import { appStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { systemAlert } from '@/platform/systemAlert';
import { toMessageEntity } from '@/screens/App/messages/records/toMessageEntity';
import { readMessagesMutation } from './conversationDocuments';
import { changeConversation, getConversation, useConversation } from './conversationStore';
import { createDayGrouping } from './groupByDay';
import { keepNewestPage, loadFirstPage, loadMissed, loadOlderPage } from './loadConversation';
import { inOrder } from './mergePages';
import { isSystemMessage, reconcileEchoMessage } from './reconcileMessages';

type Options = {
  /** Nothing loads while it is empty. */
  otherParticipantId: string;
  /** Unknown while the booking loads. */
  isHost?: boolean;
  /** After each read receipt. */
  onRead?(): void;
  /** A message of the other person has come in. */
  onOtherPartyMessage?(): void;
  /**
   * Called only for a message about a pending booking, just before the catch-up that fetches it.
   */
  scrollToBottom?(animated: boolean): void;
};

/** The messages with one other person, kept current for as long as the caller is drawn. */
export function useConversationMessages({ otherParticipantId, isHost, onRead, ...events }: Options) {
  const client = useApolloClient();
  const userId = useUserStore(({ user }) => user?.id);
  const shown = useLatestRequest(otherParticipantId);
  const { messages, roomId, otherParticipant, currentPage, hasMoreMessages, ...state } = useConversation(
    otherParticipantId,
    (conversation) => conversation,
  );
  // After an outage the messages come by themselves.
  const isWaiting = useOutage() && state.hasFailed;
  const markAsRead = useReadReceipt(otherParticipantId, onRead);

  // Made once per mounted caller, so that anything the grouping remembers lasts from one draw to
  // the next.
  const [groupByDay] = useState(createDayGrouping);
  const messagesByDay = groupByDay(messages, isHost, useTimeZone());
  // The newest comes first, so the first match is the latest. Sender ids are turned into strings
  // because `userId` is one.
  const latestSentMessage = messages.find(
    (message) => String(message.senderId) === userId && !isSystemMessage(message),
  );

  /** Tells what the server said, unless the person is somewhere else by then. The screen shows other failures. */
  const watch = useCallback(
    async (load: ReturnType<typeof loadFirstPage>) => {
      // Taken before the wait, so that it stands for the person who was shown when the load began.
      const isLate = shown.join();
      const failure = await load;
      if (!isServerRefusal(failure?.error) || isLate()) return;
      const text = `The server responded with an error while loading messages:\n\n${getErrorMessage(failure?.error)}`;
      setTimeout(() => {
        // Asked again, as the user can go elsewhere during the delay too.
        if (!isLate()) systemAlert.show('Unable to load messages', text);
      }, TIME_SHOW_ALERT);
    },
    [shown],
  );

  /** Whether the user has begun to drag since the last load: each drag fetches one older page at most. */
  const isArmed = useRef(false);
  // Disarms as well: a drag from before the reload must not fetch an older page right after it.
  const refreshConversation = useCallback(() => {
    isArmed.current = false;
    return watch(loadFirstPage(client, otherParticipantId));
  }, [client, otherParticipantId, watch]);
  const resyncConversation = useCallback(async () => {
    if (!otherParticipantId) return false;
    const isLate = shown.join();
    const isComplete = await loadMissed(client, otherParticipantId);
    // Read from the store after the wait, as the messages of the last draw would lack what was
    // just loaded.
    const { messages } = getConversation(otherParticipantId);
    const newest = messages.find(({ senderId }) => String(senderId) === otherParticipantId);
    // No live event announced these messages, so the receipt is sent from here. After an
    // incomplete catch-up none goes out, as it would also cover messages that have not been shown.
    if (isComplete && newest && !newest.readAt && !isLate()) markAsRead();
    return isComplete;
  }, [client, otherParticipantId, markAsRead, shown]);

  // On a change of person the cleanup first cuts the old conversation down to its newest page,
  // then the new one is opened and loaded.
  useEffect(() => {
    if (!otherParticipantId) return;
    changeConversation(otherParticipantId, { isOpen: true });
    void refreshConversation();
    return () => keepNewestPage(otherParticipantId);
  }, [otherParticipantId, refreshConversation]);

  const setShouldLoadMoreOnEndReached = useCallback((shouldLoad: boolean) => {
    isArmed.current = shouldLoad;
  }, []);
  const onEndReached = useCallback(() => {
    // Taken from the store, not from the last draw, so a second call before the next draw sees the
    // load that the first one began.
    const { isLoading, isLoadingMore, hasMoreMessages } = getConversation(otherParticipantId);
    if (isLoading || isLoadingMore || !isArmed.current || !hasMoreMessages) return;
    isArmed.current = false;
    void watch(loadOlderPage(client, otherParticipantId));
  }, [client, otherParticipantId, watch]);

  /** Published before the first page told which room is this one's. */
  const early = useRef<RealtimeMessage[]>([]);

  // An effect event: it sees the current props and person while the listener stays registered, so
  // a new draw costs no subscription.
  const receive = useEffectEvent((event?: RealtimeEvents['.message.created']) => {
    const message = event?.message;
    if (!message || !userId || !otherParticipantId) return;
    const conversation = getConversation(otherParticipantId);
    // The channel carries the user's messages with everybody. Until the room is known, none can be
    // told apart, so all are set aside.
    if (!conversation.roomId) {
      early.current.push(message);
      return;
    }
    const senderId = String(message.sender_id);
    const isOwn = senderId === userId;
    // Room and sender both have to fit. An own message passes the sender check below, as it can
    // have been written on another device.
    if (String(message.room_id) !== conversation.roomId) return;
    if (!isOwn && senderId !== otherParticipantId) return;

    // Such a message is not added from the event. The catch-up fetches it from the server instead.
    if (message.status === BookingStatuses.Pending && message.booking_id) {
      events.scrollToBottom?.(true);
      void resyncConversation();
      return;
    }
    const entity = toMessageEntity(message, { userId, isHost });
    // An own message may already stand in the list as pending, so the echo is matched with it
    // rather than simply added. An action that starts with 'skipped' leaves the store untouched.
    const { next, action } = reconcileEchoMessage(conversation.messages, entity, isOwn);
    if (!action.startsWith('skipped')) changeConversation(otherParticipantId, { messages: inOrder(next) });
    // Own messages need no receipt, and are no news for the caller.
    if (isOwn) return;
    events.onOtherPartyMessage?.();
    markAsRead();
  });

  const catchUp = useEffectEvent(() => void resyncConversation());
  // The marketplace can be away while realtime stays connected.
  useEffect(() => onReconnect(() => catchUp()), []);

  useEffect(() => {
    if (!userId) return;
    const listener = (event?: RealtimeEvents['.message.created']) => receive(event);
    // Runs on every subscription, also the one after a lost connection. What was published in
    // between is not delivered again and has to be fetched.
    const onSubscribed = () => catchUp();
    try {
      const channel = pusher
        .channel(`private-chat.${userId}`)
        .listen('.message.created', listener)
        .listen('subscribed', onSubscribed);
      // Takes off just these two listeners and does not leave the channel.
      return () =>
        void channel.stopListening('.message.created', listener).stopListening('subscribed', onSubscribed);
    } catch (error) {
      Logger.error('Failed to subscribe to Pusher channel:', error);
    }
  }, [userId]);

  useEffect(() => {
    if (!roomId) return;
    // `splice(0)` empties the queue before the first message is handled. With messages for rooms 5
    // and 8 waiting and `roomId` '5', the first is added and the second dropped by the room check.
    for (const message of early.current.splice(0)) receive({ message });
  }, [roomId]);

  // A first page that failed during an outage counts as loading, not as failed:
  // `loadingConversation` is true and `hasFailed` false. If it still has not come when the outage
  // ends, the two swap.
  return {
    messagesByDay,
    latestSentMessage,
    otherParticipant,
    roomId,
    currentPage,
    hasMoreMessages,
    loadingConversation: state.isLoading || isWaiting,
    isLoadingMore: state.isLoadingMore,
    /** The first page did not come: offer `refreshConversation`. */
    hasFailed: state.hasFailed && !isWaiting,
    isUnknownPerson: state.isUnknownPerson,
    onEndReached,
    setShouldLoadMoreOnEndReached,
    refreshConversation,
    /** Resolves to whether nothing can be missing now. */
    resyncConversation,
    markAsRead,
  };
}

/**
 * Tells the server that all has been read. What comes while nobody looks is read at the next look, and a receipt that
 * got lost is sent again. The function stays the same, as the list sends a receipt whenever it changes.
 */
function useReadReceipt(personId: string, onRead?: () => void) {
  const navigation = useNavigation();
  const [readMessages] = useMutation(readMessagesMutation, ownErrors);
  const isOwed = useRef(false);

  // The debt is cleared before the request leaves, so a focus or reconnect during it sends no
  // second receipt. It is set again when nobody looks or the request ends in an error.
  async function send() {
    const isLookedAt = navigation.isFocused() && AppState.currentState !== 'background';
    isOwed.current = !isLookedAt;
    if (!isLookedAt || !personId) return;

    // Starts before the request, so that an answer arriving after a sign-out touches nothing.
    const hasSignedOut = watchSession();
    const answer = await readMessages({ variables: { input: { participantUserId: personId } } });
    if (hasSignedOut()) return;
    if (!readMutationAnswer(answer).done) {
      Logger.ddReport({
        name: 'Mark as read mutation',
        message: `There was an issue marking as read a message from user ${personId}`,
        stacktrace: answer.error ?? answer.data?.readMessages,
      });
    }
    if (answer.error) {
      isOwed.current = true;
      return;
    }
    // An answer from before the receipt may still bring the mark.
    if (appStore.getState().hasUnreadMessages || isRecordAwaited()) void refreshUnread();
    onRead?.();
  }

  // Holds the `send` of the latest draw. The functions below can thus stay the same and still use
  // the current person and `onRead`.
  const latest = useRef(send);
  useLayoutEffect(() => {
    latest.current = send;
  });

  // Shared by focus, reconnect and a change of the app's state. It does nothing unless a receipt
  // is owed, so these may fire as often as they like.
  const sendOwed = useCallback(() => {
    if (isOwed.current) void latest.current();
  }, []);
  useFocusEffect(sendOwed);
  useEffect(() => onReconnect(sendOwed), [sendOwed]);
  useEffect(() => {
    const listening = AppState.addEventListener('change', sendOwed);
    return () => listening.remove();
  }, [sendOwed]);

  return useCallback(() => void latest.current(), []);
}
