import { readIso } from '@/components/utils/time/readTime';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';
import { isSystemMessage } from '@/screens/App/messages/conversation/data/reconcileMessages';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';

type MessagePlace = {
  /** The name and time above the bubble: once, at the top of a group. */
  startsGroup: boolean;
  /** The photo beside the bubble: once, at the bottom of a group. */
  endsGroup: boolean;
};

/** Where a message stands among its day's, which come newest first. */
export function placeMessage(day: readonly MessageEntity[], index: number): MessagePlace {
  const message = day[index];
  return {
    startsGroup: !belongTogether(day[index + 1], message),
    endsGroup: !belongTogether(message, day[index - 1]),
  };
}

function belongTogether(older?: MessageEntity, newer?: MessageEntity) {
  if (!older || !newer || isSystemMessage(older) !== isSystemMessage(newer)) return false;
  const gap = readIso(newer.createdAt) - readIso(older.createdAt);
  return (
    String(older.senderId) === String(newer.senderId) &&
    gap <= chatConfiguration.configuration.messageGroupingThreshold
  );
}
