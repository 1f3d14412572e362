/*
 * Draws one conversation: the header with its booking bar, the messages, the field to write in and
 * the sheets that open over them. The first receiver's id ties together the drafts, the booking,
 * the sending and the block notice. What the route gave is shown first, until the message list
 * reports the loaded participant and room id back through the setters handed to it. Text from the
 * composer or the long message sheet goes through one function, which clears the stored draft
 * before sending. The sheets for details, long messages and reports open through refs, while an
 * inquiry is shown for as long as state holds one.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets } from 'korvane';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, ScreenStatusBar, type SheetHandle } from '@/components';
import { useSubmit } from '@/components/form/useSubmit';
import { KeyboardFollower } from '@/components/frames/KeyboardFollower';
import { CentredText } from '@/components/text/CentredText';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { appStore } from '@/core/stores/appStore';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { useIsBlockedBy } from '@/domain/account/useIsBlockedBy';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { useBookingChat } from '@/screens/App/messages/booking/useBookingChat';
import { ConversationDetailsSheetContent } from '@/screens/App/messages/details/ConversationDetailsSheetContent';
import { useMessageStore } from '@/screens/App/messages/messageStore';
import { QuickRepliesSheet } from '@/screens/App/messages/quick-replies/QuickRepliesSheet';
import { useQuickReplies } from '@/screens/App/messages/quick-replies/useQuickReplies';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { ReportConversationSheet } from '@/screens/App/messages/report/ReportConversationSheet';
import { nameOf } from '@/screens/App/messages/report/ReportRoutes';
import type { ConversationParams } from './ConversationParams';
import { ConversationComposer } from './composer/ConversationComposer';
import { ConversationMessageSheet } from './composer/ConversationMessageSheet';
import { markUnreadMutation } from './data/conversationDocuments';
import { getConversation, useConversation } from './data/conversationStore';
import { useSendMessage } from './data/useSendMessage';
import { useTypingIndicator } from './data/useTypingIndicator';
import { BookingBarLoading, ConversationBookingBar } from './header/ConversationBookingBar';
import { ConversationHeader } from './header/ConversationHeader';
import { InquirySheet } from './InquirySheet';
import { ConversationMessagesList } from './list/ConversationMessagesList';
import type { MessageSectionList } from './list/MessageScroller';
import { RetryLine } from './list/RetryLine';
import { useBookingActions } from './useBookingActions';

/**
 * State below is not reset when the params change. To show another person, mount this anew, or the
 * participant loaded before would win over the new receiver until the list reports again.
 */
export function Conversation(params: ConversationParams) {
  const [receiver] = params.receivers;
  // With no receivers the id falls back to a string, so the hooks below can still run in the same
  // order on each render.
  const otherParticipantId = String(receiver?.id ?? '');
  const insets = useSafeAreaInsets();
  const list = useRef<MessageSectionList>(null);
  const details = useRef<SheetHandle>(null);
  const report = useRef<SheetHandle>(null);
  const longMessage = useRef<SheetHandle>(null);

  // Both stay undefined until the list calls its setters, and the values from the route fill in
  // meanwhile.
  const [loadedParticipant, setOtherParticipant] = useState<UserEntity>();
  const [loadedRoomId, setRoomId] = useState<string>();
  /** As it was opened, whatever the conversation is about by now. */
  const [inquiry, setInquiry] = useState<Reservation | ChatBooking>();
  // The receiver from the route lacks a type name, so it is added here to let both sources pass as
  // the same entity. With neither, this is undefined, and whoever reads it must allow for that.
  const person = loadedParticipant ?? (receiver && { __typename: 'UserEntity' as const, ...receiver });
  const roomId = loadedRoomId ?? params.roomId;

  const chat = useBookingChat({ otherParticipantId });
  const { booking, bookingDisplayData, listingForHeader } = chat;
  // Three answers are possible: true, false and not known. The booking's answer wins even when it
  // is false: with chat.isHost false and isHostForThread true, this gives false, where || would
  // give true. The list gets this value with "not known" intact, while the other parts get isHost,
  // which counts it as false.
  const knownSide = chat.isHost ?? params.isHostForThread;
  const isHost = knownSide ?? false;
  // A member may have booked nothing yet, or be the host of what this is about.
  const hasSpaces = useUserStore(({ user }) => !!user?.listing_ids?.length);

  const { send, retry, failedIds, isSending, blockedMessage } = useSendMessage({
    otherParticipantId,
    receiver,
    isHost,
    booking,
  });
  // Gets the loaded room id alone, without the route's as a fallback, so it has no room until the
  // list has resolved one.
  const { otherPartyIsTyping, sendTyping, clearTypingIndicator } = useTypingIndicator(loadedRoomId);
  const { quickReplies, openQuickReplies } = useQuickReplies({
    booking,
    otherParticipantId,
    otherParticipant: person,
  });
  const markConversationUnread = useMarkUnread(otherParticipantId, params.onUnread);
  // An unknown person gets no composer and no way into the details from the header, but also no
  // notice that says why.
  const isUnknownPerson = useConversation(otherParticipantId, (known) => known.isUnknownPerson);
  // A block known from the stores comes first; the message that sending came back with is used
  // only when there is none. Either one replaces the composer.
  const blockNotice = useBlockNotice(otherParticipantId, person?.firstName) ?? blockedMessage;
  // Shares setInquiry with the list, so an inquiry opened from the booking bar and one opened from
  // a message end up in the same sheet.
  const bookingActions = useBookingActions({
    chat,
    isHost,
    otherParticipant: person,
    roomId,
    messageId: params.messageId,
    bookingStatus: params.bookingStatus,
    openInquiry: setInquiry,
  });

  // The bottom is offset 0 here, so no content height has to be measured. The ref is read at the
  // time of the call, which is why the empty dependency list is enough, and nothing happens while
  // the list is not mounted.
  const scrollToBottom = useCallback(
    (isAnimated = false) => list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: isAnimated }),
    [],
  );

  // The stored draft decides whether anything is sent, not the text passed in. With the draft
  // "Hi", the first call clears it and sends; a second call finds undefined and returns. So a
  // caller must have its text in the store as this person's draft, or nothing goes out.
  function sendMessage(text: string) {
    // A second tap can come before the field is drawn empty.
    const { drafts, setDraft } = useMessageStore.getState();
    if (!drafts[otherParticipantId]) return;
    longMessage.current?.dismiss();
    // Has to come before send, as it is what stops the second call.
    setDraft(otherParticipantId, undefined);
    scrollToBottom();
    send(text);
  }

  // Actions in the details sheet that lead elsewhere call this first, so that the sheet is not
  // left over what they open.
  const closeDetails = () => details.current?.dismiss();

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <ScreenStatusBar barStyle="dark-content" />
      <View style={styles.header}>
        <ConversationHeader
          person={person}
          isHost={isHost}
          booking={booking}
          onDetailsPress={isUnknownPerson ? undefined : () => details.current?.present()}
        />
        {chat.loading && <BookingBarLoading />}
        {chat.hasFailed && (
          <RetryLine
            problem="The booking did not load"
            remedy="Try again"
            onPress={chat.reload}
            style={styles.noBooking}
          />
        )}
        {booking && bookingDisplayData && (
          <ConversationBookingBar
            title={listingForHeader?.title ?? ''}
            thumbnail={listingForHeader?.thumbnail}
            facts={[chat.bookingDateAsString, bookingDisplayData.stateLabel]}
            action={bookingDisplayData.action}
            onPress={() => details.current?.present()}
            isActing={bookingActions.isOpeningBooking}
            onActionPress={bookingActions.handleConversationAction}
          />
        )}
      </View>
      <KeyboardFollower offset={-insets.bottom} style={styles.body}>
        <ConversationMessagesList
          sectionListRef={list}
          otherParticipantId={otherParticipantId}
          booking={booking}
          loadingBooking={chat.loading}
          refetchBooking={chat.refetch}
          onShowInquiry={setInquiry}
          isHost={knownSide}
          roomId={params.roomId}
          messageId={params.messageId}
          loadingSendMessage={isSending}
          failedIds={failedIds}
          isBlocked={!!blockNotice || isUnknownPerson}
          retry={retry}
          otherPartyIsTyping={otherPartyIsTyping}
          scrollToBottom={scrollToBottom}
          setOtherParticipant={setOtherParticipant}
          onRoomIdResolved={setRoomId}
          onOtherPartyMessage={clearTypingIndicator}
          onRead={params.onRead}
        />
        <View style={{ paddingBottom: insets.bottom }}>
          {blockNotice && <NoComposer reason={blockNotice} />}
          {!blockNotice && !isUnknownPerson && (
            <ConversationComposer
              personId={otherParticipantId}
              onChange={sendTyping}
              onSend={sendMessage}
              onExpand={() => longMessage.current?.present()}
              onQuickReplies={isHost ? openQuickReplies : undefined}
            />
          )}
        </View>
      </KeyboardFollower>

      <BottomSheet isModal forwardRef={details} backdropBehavior="close" accessibilityLabel="Details">
        <ConversationDetailsSheetContent
          booking={booking}
          bookingDisplayData={bookingDisplayData}
          canCreateSpecialOffer={chat.canCreateSpecialOffer}
          onCreateSpecialOffer={() => {
            closeDetails();
            bookingActions.showSpecialOffer();
          }}
          onCTAPress={bookingActions.handleDetailsCtaPress}
          onReport={() => {
            // One sheet makes way for the other: details is dismissed before the report is
            // presented.
            closeDetails();
            report.current?.present();
          }}
          onMarkAsUnread={() => {
            // On success the whole screen is left, so the sheet goes first.
            closeDetails();
            markConversationUnread();
          }}
          dismissSheet={closeDetails}
        />
      </BottomSheet>
      <ReportConversationSheet forwardRef={report} otherParticipant={person} isHost={isHost || hasSpaces} />
      <ConversationMessageSheet
        personId={otherParticipantId}
        sheetRef={longMessage}
        onChange={sendTyping}
        onSendMessage={sendMessage}
      />
      <QuickRepliesSheet {...quickReplies} />
      {inquiry && (
        <InquirySheet
          key={inquiry.id}
          inquiry={inquiry}
          otherParticipant={person}
          roomId={roomId}
          messageId={params.messageId}
          onApproved={() => {
            // The approval changes the booking, so it is fetched again for the bar and the
            // details. The scroll is animated here, unlike after sending.
            chat.refetch();
            scrollToBottom(true);
          }}
          onClose={() => setInquiry(undefined)}
        />
      )}
    </View>
  );
}

/** Marks the conversation as unread, and closes it: looking at it longer would count as reading. */
function useMarkUnread(participantUserId: string, onUnread?: () => void) {
  const navigation = useNavigation();
  const [markUnread] = useMutation(markUnreadMutation, ownErrors);

  // The callback is given isInFront, which is asked only after the request has ended, because the
  // user may have moved on by then.
  const [markConversationUnread] = useSubmit(async (isInFront) => {
    const answer = await markUnread({ variables: { input: { participantUserId } } });
    // Only a confirmed answer leaves the screen, sets the unread flag and tells the opener. Any
    // other answer falls through to the report below.
    if (readMutationAnswer(answer).done) {
      navigation.goBack();
      appStore.getState().setHasUnreadMessages(true);
      onUnread?.();
      return;
    }
    // Logged whether or not the user still sees the screen. An answer can fail without an error,
    // and then the mutation's own result is logged in its place.
    Logger.ddReport({
      name: 'Mark unread',
      message: 'Error marking message as unread',
      stacktrace: answer.error ?? answer.data?.markUnread,
    });
    // Takes the first message as the latest, so the wording of the error depends on the store's
    // order.
    const [latest] = getConversation(participantUserId).messages;
    // Ids are compared as strings. Without messages the left side is the text "undefined", which
    // matches no user id and not a missing user either, so the general error is shown.
    const isOwn = String(latest?.senderId) === userStore.getState().user?.id;
    if (isInFront()) showError(isOwn ? "There's nothing new to mark as unread" : 'Something went wrong');
  });
  return markConversationUnread;
}

/** Why nothing can be written to a person, if so. */
function useBlockNotice(personId: string, firstName?: string) {
  // The blocked ids are compared as numbers: includes is strict, and "42" would not be found in a
  // list that holds 42.
  const id = Number(personId);
  const hasBlocked = useUserStore(({ user }) => !!user?.blocked_user_ids?.includes(id));
  const isBlocked = useIsBlockedBy(personId);
  const name = nameOf({ firstName });

  // If each has blocked the other, the user's own block is the one named.
  if (hasBlocked) return `You've blocked ${name}, so you can no longer write to each other.`;
  if (isBlocked) return `You can no longer write to ${name}.`;
  return undefined;
}

/** Stands in for the composer where nothing can be written, and says why. */
const NoComposer = ({ reason }: { reason: string }) => (
  <CentredText role="status" preset="subheadline" color="secondary" style={styles.reason}>
    {reason}
  </CentredText>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: { borderBottomWidth: 1, borderBottomColor: colors['border-tertiary'] },
  // As tall as the bar that it stands for.
  noBooking: { minHeight: 44, marginBottom: presets[2], alignSelf: 'center' },
  body: { flex: 1 },
  reason: {
    padding: presets[3],
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
  },
});
