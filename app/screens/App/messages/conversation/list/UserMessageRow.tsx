import { presets, Text } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { BasicUserFragment } from '@/core/graphql/generated';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';
import { UserMessageView } from '@/screens/App/messages/conversation/views/UserMessageView';
import type { MessageEntity, UserEntity } from '@/screens/App/messages/records/messageEntity';
import { MessageBubble } from './MessageBubble';
import { readPromo } from './messageLinks';
import { RetryLine } from './RetryLine';
import { rowMargins } from './rowMargins';

/** What one row draws of its message, beside the message itself. */
type MessageLook = {
  /** The name and time stand above the bubble. */
  startsGroup: boolean;
  /** The photo stands beside the bubble. */
  endsGroup: boolean;
  hasTail: boolean;
  isRead: boolean;
  isFaded: boolean;
  hasFailed: boolean;
  /** To send it again would not help. */
  isBlocked: boolean;
};

type Props = MessageLook & {
  message: MessageEntity;
  sender: UserEntity;
  currentUser: UserEntity;
  isHost: boolean;
  booking?: ChatBooking;
  retry(messageId: string): void;
  onProfileLoaded(profile: BasicUserFragment): void;
};

/** What one of the two has written. A list holds hundreds, so each is drawn anew only when its own look changes. */
export const UserMessageRow = memo(function UserMessageRow(props: Props) {
  const { message, sender, currentUser, isHost, booking } = props;
  const isOwn = sender.id === currentUser.id;
  const promo = readPromo(message.message);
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

const styles = StyleSheet.create({
  notSent: { alignSelf: 'flex-end' },
  notDelivered: { alignSelf: 'flex-end', marginTop: presets[1] },
});
