/*
 * Draws one message that a person wrote. The row works out whose it is, its time and whether it is
 * a promo, and hands these to `UserMessageView`, which gets the bubble as a render function.
 * `MessageBubble` strips the text of overrides and splits it into plain text and links; the same
 * stripped text serves the label and the clipboard. A failed message gets one line beneath it,
 * with or without a way to send it again.
 */
import { colors, presets, Text } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BubbleTail, textUtils } from '@/components';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { writeInstant } from '@/components/utils/time/writeTime';
import { TypeMessage } from '@/core/enums/messages';
import type { BasicUserFragment } from '@/core/graphql/generated';
import { isSignInLink } from '@/core/links/isSignInLink';
import { Logger } from '@/core/logging/Logger';
import { clipboard } from '@/platform/clipboard';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';
import { ContextMenu } from '@/screens/App/messages/conversation/views/ContextMenu';
import { FansMessage } from '@/screens/App/messages/conversation/views/FansMessage';
import { UserMessageView } from '@/screens/App/messages/conversation/views/UserMessageView';
import type { MessageEntity, UserEntity } from '@/screens/App/messages/records/messageEntity';
import { withoutOverrides } from '@/screens/App/messages/records/withoutOverrides';
import { isSite, ownDomains, readPromo, toAddress } from './messageLinks';
import { nameBubble } from './nameBubble';
import { openMessageLink } from './openMessageLink';
import { RetryLine } from './RetryLine';
import { rowMargins } from './rowMargins';

type Props = {
  message: MessageEntity;
  sender: UserEntity;
  /**
   * Compared by `id` with the sender to tell the own side from the other; `isHost` is about this
   * user, not about the sender.
   */
  currentUser: UserEntity;
  /** Absent where it is unknown: neither of the two may link to other sites then. */
  isHost?: boolean;
  /**
   * Names the host for `UserMessageView` and gives the listing's time zone. Without it no sender
   * is marked as the host there, though `isHost` alone still decides about links.
   */
  booking?: ChatBooking;
  /** The name and time stand above the bubble. */
  startsGroup: boolean;
  /** The photo stands beside the bubble. */
  endsGroup: boolean;
  hasTail: boolean;
  isRead: boolean;
  /**
   * Halves the opacity of the bubble, but not of a `FansMessage` beneath it.
   */
  isFaded: boolean;
  /**
   * Needed for either line beneath the bubble: `isBlocked` only chooses between them and shows
   * nothing alone.
   */
  hasFailed: boolean;
  /** Sending it again would not help. */
  isBlocked: boolean;
  /**
   * `memo` compares props by identity, so this and `onProfileLoaded` must keep theirs between
   * renders, or each row is drawn anew with its parent.
   */
  retry(messageId: string): void;
  onProfileLoaded(profile: BasicUserFragment): void;
};

/** What one of the two has written. A list holds hundreds, so each is drawn anew only when its own look changes. */
export const UserMessageRow = memo(function UserMessageRow(props: Props) {
  const { message, sender, currentUser, isHost, booking } = props;
  // Equal to `isHost` exactly when a host wrote the message: the host's own gives true and true,
  // the host's as read by a guest false and false. An undefined `isHost` equals neither, so
  // `isFromHost` is false then.
  const isOwn = sender.id === currentUser.id;
  const promo = readPromo(message.message);
  // Used for the timestamp only; the listing's zone goes to `FansMessage` by way of the bubble.
  const zone = useTimeZone();

  return (
    <View style={rowMargins}>
      <UserMessageView
        message={message}
        messageSender={sender}
        currentUser={currentUser}
        booking={booking}
        timestamp={writeInstant(
          message.createdAt,
          { pattern: chatConfiguration.configuration.displayedTimeFormat },
          zone,
        )}
        isSenderCurrentUser={isOwn}
        isSenderTheHost={!!booking && sender.id === booking.poolPrivate.user.id}
        shouldShowSender={props.startsGroup}
        shouldShowProfilePhoto={!isOwn && props.endsGroup}
        isRead={props.isRead}
        isMessageAPromo={promo.isPromo}
        promoListingId={promo.listingId}
        onProfileLoaded={props.onProfileLoaded}
        renderParsedMessage={() => (
          <MessageBubble
            message={message}
            writer={sender.firstName}
            isOwn={isOwn}
            isFromHost={isOwn === isHost}
            hasTail={props.hasTail}
            isFaded={props.isFaded}
            timeZone={booking?.poolPrivate.time_zone ?? undefined}
          />
        )}
      />
      {props.hasFailed && props.isBlocked && (
        <Text preset="caption" color="secondary" style={styles.notDelivered}>
          Not delivered
        </Text>
      )}
      {props.hasFailed && !props.isBlocked && (
        <RetryLine
          problem="Not sent"
          remedy="Send again"
          onPress={() => props.retry(message.id)}
          style={styles.notSent}
        />
      )}
    </View>
  );
});

type MessageBubbleProps = {
  message: MessageEntity;
  /** First name of who wrote it. */
  writer: string;
  isOwn: boolean;
  /** Only a host may link to other sites. */
  isFromHost: boolean;
  hasTail: boolean;
  isFaded: boolean;
  /** The listing's. */
  timeZone?: string;
};

function MessageBubble({
  message,
  writer,
  isOwn,
  isFromHost,
  hasTail,
  isFaded,
  timeZone,
}: MessageBubbleProps) {
  // Both style sheets carry the same keys, so everything below can read `look` without asking
  // again whose message it is.
  const look = isOwn ? own : other;
  // Stripped before links are sought, so the links, the label and the copied text all come from
  // the same characters.
  const text = withoutOverrides(message.message);
  const { nodes } = textUtils.extractLinksFromString(text, {
    allowedDomains: ownDomains,
    // This `isOwn` is about the link's domain and hides the outer one, which is about the message.
    // A guest's "deals.test/a" stays plain text, while a host's becomes a link because a path
    // follows the host. Sign-in links are refused to both, judged by the address that
    // `openMessageLink` would open.
    shouldAllowLink: (link, isOwn) =>
      (isOwn || isFromHost) && isSite(link, isOwn) && !isSignInLink(toAddress(link)),
    renderAsNodes: (link) => (
      <Text
        role="link"
        preset="subheadline"
        style={look.link}
        onPress={() => openMessageLink(link)}
        // Or the bubble's menu would open.
        onLongPress={() => {}}
      >
        {link}
      </Text>
    ),
  });

  return (
    <>
      <View style={[look.place, isFaded && styles.faded]}>
        <ContextMenu
          actions={chatConfiguration.userMessageActions}
          side={isOwn ? 'right' : 'left'}
          {...nameBubble(isOwn ? 'You' : writer, text)}
          onPress={({ nativeEvent }) => {
            // Other actions do nothing here. Copying is asynchronous, so a failure is reported
            // rather than left as an unhandled rejection.
            if (nativeEvent.name === 'Copy') clipboard.copy(text).catch(Logger.ddReport);
          }}
        >
          <View style={[styles.bubble, look.bubble]}>
            {hasTail && (
              <BubbleTail direction={isOwn ? 'right' : 'left'} color={look.bubble.backgroundColor} />
            )}
            <Text preset="subheadline" style={look.text}>
              {nodes}
            </Text>
          </View>
        </ContextMenu>
      </View>
      {message.type === TypeMessage.FansMessage && (
        <View style={look.place}>
          <FansMessage message={message} timeZone={timeZone} />
        </View>
      )}
    </>
  );
}

/**
 * The bubble's colour is also read for the tail, which keeps the two alike. Its one corner of 8
 * replaces the shared 18, as `look.bubble` comes after `styles.bubble`.
 */
const own = StyleSheet.create({
  // Both come to 70 % of the whole row.
  place: { alignSelf: 'flex-end', maxWidth: '73%' },
  bubble: { backgroundColor: colors['background-accent'], borderBottomRightRadius: 8 },
  text: { color: colors.white },
  link: { color: colors.white, textDecorationLine: 'underline' },
});

const other = StyleSheet.create({
  place: { alignSelf: 'flex-start', maxWidth: '88%' },
  bubble: { backgroundColor: colors['gray-3'], borderBottomLeftRadius: 8 },
  text: { color: colors['gray-dark'] },
  link: { color: colors['accent-500'], textDecorationLine: 'underline' },
});

const styles = StyleSheet.create({
  notSent: { alignSelf: 'flex-end' },
  notDelivered: { alignSelf: 'flex-end', marginTop: presets[1] },
  faded: { opacity: 0.5 },
  bubble: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 18 },
});
