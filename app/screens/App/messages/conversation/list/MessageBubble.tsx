/*
 * Draws the text of one message as a bubble, on the right for the user and on the left for the
 * other person. The text is first split into nodes, in which permitted links become pressable, and
 * these are set inside a context menu that can copy the whole message. A fans message gets a
 * further card below its bubble.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { BubbleTail, textUtils } from '@/components';
import { TypeMessage } from '@/core/enums/messages';
import { Logger } from '@/core/logging/Logger';
import { clipboard } from '@/platform/clipboard';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';
import { ContextMenu } from '@/screens/App/messages/conversation/views/ContextMenu';
import { FansMessage } from '@/screens/App/messages/conversation/views/FansMessage';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { hasSiteName, ownDomains } from './messageLinks';
import { nameBubble } from './nameBubble';
import { openMessageLink } from './openMessageLink';

type Props = {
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

export function MessageBubble({ message, writer, isOwn, isFromHost, hasTail, isFaded, timeZone }: Props) {
  // One choice sets side, colours and link style together; both style sheets must therefore have
  // the same keys.
  const look = isOwn ? own : other;
  // The split works on the raw text, while the menu copies message.message itself, so a copy holds
  // the text as written.
  const { nodes } = textUtils.extractLinksFromString(message.message, {
    allowedDomains: ownDomains,
    // A link to one of the own domains passes whoever wrote it. Any other needs a host as its
    // writer and must also satisfy hasSiteName, so the same outside link can be pressable from a
    // host and not from a guest.
    shouldAllowLink: (link, isOnOwnDomain) => isOnOwnDomain || (isFromHost && hasSiteName(link)),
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

  // The fans card stands outside the menu and the faded view: a long press on it does not open the
  // bubble's menu, and it keeps full opacity while the message is being sent.
  return (
    <>
      <View style={[look.place, isFaded && styles.faded]}>
        <ContextMenu
          actions={chatConfiguration.userMessageActions}
          side={isOwn ? 'right' : 'left'}
          {...nameBubble(isOwn ? 'You' : writer, message.message)}
          onPress={({ nativeEvent }) => {
            // Actions are told apart by name, so this must match the entry in userMessageActions.
            // A failed copy is reported to the log, and the user sees nothing of it.
            if (nativeEvent.name === 'Copy') clipboard.copy(message.message).catch(Logger.ddReport);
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

const styles = StyleSheet.create({
  faded: { opacity: 0.5 },
  bubble: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 18 },
});

/**
 * The bottom right corner is rounded less, 8 against 18, on the side where the tail sits.
 */
const own = StyleSheet.create({
  // Both come to 70 % of the whole row.
  place: { alignSelf: 'flex-end', maxWidth: '73%' },
  bubble: { backgroundColor: colors['background-accent'], borderBottomRightRadius: 8 },
  text: { color: colors.white },
  link: { color: colors.white, textDecorationLine: 'underline' },
});

/**
 * Mirrors the user's own look, with the tighter corner at the bottom left.
 */
const other = StyleSheet.create({
  place: { alignSelf: 'flex-start', maxWidth: '88%' },
  bubble: { backgroundColor: colors['gray-3'], borderBottomLeftRadius: 8 },
  text: { color: colors['gray-dark'] },
  link: { color: colors['accent-500'], textDecorationLine: 'underline' },
});
