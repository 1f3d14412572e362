/*
 * Turns one conversation into a row that opens it when pressed. getMessageDetails supplies the
 * texts in the device's time zone, and the message's metadata decides whether the preview is plain
 * text or a promo code. With a booking action, the booking's caption moves out of the large
 * touchable into a line of its own beside the link, because the link needs its own press. The row
 * is memoized, so it relies on its props changing identity exactly when their content does.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, UserAvatar } from '@/components';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { describeDiscount } from '@/screens/App/messages/records/describeDiscount';
import { readMetadata } from '@/screens/App/messages/records/readMetadata';
import type { ConversationListItem } from './conversationListQuery';
import { getMessageDetails } from './getMessageDetails';
import { ListFansMessage } from './ListFansMessage';

type Props = {
  /**
   * Compared by reference: a conversation changed in place would leave the row as it was.
   */
  conversation: ConversationListItem;
  /**
   * A boolean rather than the list's array of unread ids, so a new array redraws only the rows
   * whose mark has changed.
   */
  isUnread: boolean;
  /**
   * Should stay the same function between renders, as should onAction; a new one makes every row
   * render again.
   */
  onOpen(conversation: ConversationListItem): void;
  /** Follows the link about the booking. */
  onAction(conversation: ConversationListItem): void;
};

/** One conversation: the person, the latest message, and the booking between the two. */
export const ConversationItem = memo(function ConversationItem({
  conversation,
  isUnread,
  onOpen,
  onAction,
}: Props) {
  const { name, date, message, bookingState, bookingDate, bookingAction } = getMessageDetails(
    conversation,
    useTimeZone(),
  );
  const metadata = readMetadata(conversation.message);
  // Other kinds of metadata are dropped here, so those messages show as plain text.
  const offer = metadata?.__typename === 'FansMessageMetadata' ? metadata : undefined;
  // The phone would end the line at the first break.
  const words = message.replace(/\s+/g, ' ').trim();
  // Missing parts leave no stray dot: "Confirmed" and "4 Jul" would give "Confirmed • 4 Jul", the
  // state alone just "Confirmed", and neither an empty string, which hides the caption.
  const booking = [bookingState, bookingDate].filter(Boolean).join(' • ');
  // The whole row is read out as one label, in this order; parts that are false, undefined or
  // empty are filtered out before joining, so no pause is spoken for them.
  const spoken = [
    name,
    isUnread && 'unread',
    date,
    offer && `${describeDiscount(offer)} off`,
    words,
    booking,
  ];
  const open = () => onOpen(conversation);

  // Built once and placed in one of two spots: inside the row without a booking action, beside the
  // link with one.
  const caption = !!booking && (
    <Text preset="caption" color="tertiary" numberOfLines={1} style={styles.shrinking}>
      {booking}
    </Text>
  );

  return (
    <View>
      <Touchable
        aria-label={spoken.filter(Boolean).join(', ')}
        pressedOpacity={0.6}
        onPress={open}
        style={[styles.conversation, !!bookingAction && styles.continued]}
      >
        <UserAvatar size="sm" profileImg={conversation.participant.imageUrl} />
        <View style={styles.words}>
          <View style={styles.line}>
            <View style={styles.name}>
              <Text weight={isUnread ? 'bold' : 'semibold'} numberOfLines={1} style={styles.shrinking}>
                {name}
              </Text>
              {isUnread && <View style={styles.dot} />}
            </View>
            <Text preset="caption" color="secondary" numberOfLines={1}>
              {date}
            </Text>
          </View>
          {offer ? (
            <ListFansMessage metadata={offer} message={words} />
          ) : (
            <Text
              preset="subheadline-small"
              weight={isUnread ? 'semibold' : undefined}
              color={isUnread ? 'primary' : 'secondary'}
              numberOfLines={1}
            >
              {words}
            </Text>
          )}
          {!bookingAction && caption}
        </View>
      </Touchable>
      {!!bookingAction && (
        <View style={styles.offer}>
          {caption && (
            // A part of the row above, for fingers only.
            <Touchable aria-hidden focusable={false} tabIndex={-1} onPress={open} style={styles.shrinking}>
              {caption}
            </Touchable>
          )}
          {caption && (
            <Text aria-hidden preset="caption" color="tertiary">
              •
            </Text>
          )}
          <Touchable role="link" drawnHeight={CAPTION} onPress={() => onAction(conversation)}>
            <Text preset="caption" weight="bold" color="blue">
              {bookingAction}
            </Text>
          </Touchable>
        </View>
      )}
    </View>
  );
});

const CAPTION = 18;
const PADDING = 12;
/**
 * The booking line is indented by this plus the row's gap, to start under the words; it has to
 * match the width that the small avatar is drawn at.
 */
const AVATAR = moderateScale(40);

const styles = StyleSheet.create({
  // Up to the lines between the rows, so that no press falls between two.
  conversation: { flexDirection: 'row', gap: presets[3], paddingVertical: PADDING },
  continued: { paddingBottom: 2 },
  words: { flex: 1, justifyContent: 'center', gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  shrinking: { flexShrink: 1 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors['background-accent'] },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    paddingBottom: PADDING,
    marginLeft: AVATAR + presets[3],
  },
});
