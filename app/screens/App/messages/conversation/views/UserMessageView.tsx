import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  horizontalSpacing,
  moderateScale,
  UserAvatar,
  type UserAvatarProps,
  verticalSpacing,
} from '@/components';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import type { MessageEntity, UserEntity } from '@/screens/App/messages/records/messageEntity';
import { withoutOverrides } from '@/screens/App/messages/records/withoutOverrides';

type Id = string | number;

export type UserMessageViewProps = {
  isSenderCurrentUser: boolean;
  /** Draws the line with the name and the time. */
  shouldShowSender: boolean;
  shouldShowProfilePhoto: boolean;
  messageSender: Pick<UserEntity, 'id' | 'firstName' | 'lastName' | 'imageUrl'>;
  /** As text. */
  timestamp: string;
  renderParsedMessage(message: MessageEntity): ReactNode;
  message: MessageEntity;
  isRead?: boolean;
  isSenderTheHost?: boolean;
  isMessageAPromo?: boolean;
  promoListingId?: Id;
  booking?: { poolPrivate?: Pick<NonNullable<ChatBooking['poolPrivate']>, 'id'> | null } | null;
  currentUser?: { id: Id } | null;
  onProfileLoaded?: UserAvatarProps['onProfileLoaded'];
};

/** What a person wrote, with who they are and when it was. */
export function UserMessageView({
  isSenderCurrentUser,
  shouldShowSender,
  shouldShowProfilePhoto,
  messageSender,
  timestamp,
  renderParsedMessage,
  message,
  isRead,
  isSenderTheHost,
  isMessageAPromo,
  promoListingId,
  booking,
  currentUser,
  onProfileLoaded,
}: UserMessageViewProps) {
  const { id, firstName, lastName, imageUrl } = messageSender;
  const label = isSenderCurrentUser ? 'You' : [firstName, lastName].filter(Boolean).join(' ');
  const tellsOfListing = isSenderTheHost || (isMessageAPromo && !!promoListingId);

  return (
    <View style={[styles.row, isSenderCurrentUser && styles.ownRow]}>
      {!isSenderCurrentUser && (
        <View style={styles.photo}>
          {shouldShowProfilePhoto && (
            <UserAvatar
              size="sm"
              user={{ id, firstname: firstName, img_url: imageUrl }}
              config={{
                allowViewProfile: String(id) !== String(currentUser?.id),
                listingId: tellsOfListing ? (booking?.poolPrivate?.id ?? promoListingId) : undefined,
              }}
              onProfileLoaded={onProfileLoaded}
            />
          )}
        </View>
      )}
      <View style={[styles.content, isSenderCurrentUser && styles.ownContent]}>
        {shouldShowSender ? (
          <Text
            preset="caption"
            color="tertiary"
            style={[styles.sender, isSenderCurrentUser && styles.atRight]}
          >
            {withoutOverrides(`${label} • ${timestamp}`)}
          </Text>
        ) : (
          <View style={styles.gap} />
        )}
        {renderParsedMessage(message)}
        {isRead && (
          <Text preset="caption" weight="regular" color="tertiary" style={[styles.atRight, styles.read]}>
            Read
          </Text>
        )}
      </View>
    </View>
  );
}

const PHOTO = moderateScale(40);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  ownRow: { justifyContent: 'flex-end' },
  photo: { width: PHOTO, height: PHOTO },
  content: { flex: 1, paddingHorizontal: horizontalSpacing.medium },
  // Up to the margin at which the other's photo stands.
  ownContent: { paddingRight: 0 },
  sender: { marginTop: verticalSpacing.medium, marginBottom: verticalSpacing.small },
  atRight: { alignSelf: 'flex-end', textAlign: 'right' },
  read: { marginTop: presets[1] },
  gap: { height: verticalSpacing.small },
});
