/*
 * Sets out the message views of a conversation as a list of exhibits, each with a name, an import
 * path, a sentence on its use and a `Demo` that draws the real view with made-up data. Most
 * fixtures at the top are plain constants, and those that need a variant come from small builders
 * such as `write`. Demos that must remember something hand over to `Bubble`, `Sheet` or
 * `QuickReplies`, which hold that state per instance. These are function declarations, so the list
 * may use them before they appear. `styles` is a `const` further down, which works because it is
 * read only when a demo renders.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type SheetHandle } from '@/components';
import type { ListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';
import { ConversationRightBarButton } from '@/screens/App/messages/conversation/header/ConversationRightBarButton';
import { CircumventionWarningMessage } from '@/screens/App/messages/conversation/views/CircumventionWarningMessage';
import { ContextMenu } from '@/screens/App/messages/conversation/views/ContextMenu';
import { ConversationMessageSkeleton } from '@/screens/App/messages/conversation/views/ConversationMessageSkeleton';
import { FansMessage } from '@/screens/App/messages/conversation/views/FansMessage';
import { RefundSystemMessage } from '@/screens/App/messages/conversation/views/RefundSystemMessage';
import { RequestRefundSystemMessage } from '@/screens/App/messages/conversation/views/RequestRefundSystemMessage';
import { UserMessageView } from '@/screens/App/messages/conversation/views/UserMessageView';
import { QuickRepliesSheet } from '@/screens/App/messages/quick-replies/QuickRepliesSheet';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { ReportConversationSheet } from '@/screens/App/messages/report/ReportConversationSheet';

/**
 * Taken from the app's own configuration, so a change to the menu actions or the system messages
 * there shows up in these demos as well.
 */
const { userMessageActions, systemMessages } = chatConfiguration;
/**
 * Serves twice: shown as it is by the CircumventionWarningMessage demo, and as the base record
 * that `write` copies.
 */
const REMINDER = systemMessages.initialCircumventionMsg;

/**
 * A null `imageUrl` means the views get no photo to load for him. The report sheet receives this
 * same object as the other participant.
 */
const HOST = { id: '2', firstName: 'Daniel', lastName: 'Okafor', imageUrl: null };

/**
 * Makes an ordinary typed message out of the reminder. The spread comes first so that the fields
 * below it win; placed last, it would bring back the reminder's own id, text and type. What isn't
 * overridden, `createdAt` for one, is the same in each message made here.
 */
const write = (id: string, message: string): MessageEntity => ({
  ...REMINDER,
  id,
  message,
  type: 'Message',
  automated: false,
});

/**
 * The offer is spread into the metadata, so its two fields end up beside the code and the listing.
 * `as const` keeps `__typename` a literal type instead of a plain string. The photo's address is
 * built on each call, so the sandbox origin is asked for when the demo renders and not at import.
 */
const fansMessage = (
  promoCodeExpireAt: string,
  offer: { promoCodeOffType: string; promoCodeOffAmount: number },
) => ({
  metadata: {
    __typename: 'FansMessageMetadata' as const,
    promoCodeId: '1',
    listingId: '1',
    listingTitle: 'Saltwater pool under old oak trees, with a slide',
    listingPhoto: `${device.sandboxOrigin()}/media/listings/pool/3/0.svg`,
    listingCountryCode: 'US',
    promoCode: 'SPLASH',
    promoCodeExpireAt,
    ...offer,
  },
});

/**
 * Two runs of messages. The first run has two lines, so `isFirst` sits on one and `isLast` on the
 * other; the reply is a run of its own and carries both. A flag left out counts as false in the
 * demo. The texts must differ, because each also serves as React key and message id.
 */
const LINES = [
  { text: 'Hi Maya! The pool is heated to 84 degrees.', isOwn: false, isFirst: true },
  { text: 'Come in through the side gate.', isOwn: false, isLast: true },
  { text: 'Perfect, see you at two!', isOwn: true, isFirst: true, isLast: true },
];

/**
 * The assertion accepts an object with just these five fields, so the compiler won't complain here
 * if a view starts to read another field of the type.
 */
const template = (id: string, title: string, icon: string | null, messageContent: string) =>
  ({ id, title, icon, messageContent, listingId: '1' }) as ListingMessageTemplate;

/**
 * One short text with placeholders, one long enough to test wrapping, and one without an icon.
 * Nothing here fills in the double braces; they are passed on as written.
 */
const TEMPLATES = [
  template('1', 'Check-in', 'door-open', 'Hi {{guest_first_name}}! You can come in from {{start_time}}.'),
  template(
    '2',
    'Parking',
    'clock',
    'You can park right in front of the house. Please keep our neighbors’ driveway free, they leave for work early.',
  ),
  template('3', 'Thank you', null, 'Thank you for being such lovely guests!'),
];

/**
 * Each key is a button's text and each value the props that its sheet gets, so a new entry adds a
 * button by itself. `None` and `Failed` both have an empty list and differ only in `onRetry`,
 * which does nothing here, so the failed state stays on view.
 */
const REPLIES = {
  Templates: { templates: TEMPLATES },
  None: { templates: [] },
  Loading: { templates: [], loading: true },
  Failed: { templates: [], onRetry: () => {} },
};

export const messages: Exhibit[] = [
  {
    name: 'UserMessageView',
    from: '@/screens/App/messages/conversation/views/UserMessageView',
    use: 'What a person wrote: name and time once above a run of messages, their photo once below it.',
    // The viewer is the guest: `isOwn` sets both `isSenderCurrentUser` and `isRead`, and its
    // opposite sets `isSenderTheHost`. The third line, for example, is own and read, not from the
    // host, and shows both sender and photo because it is first and last of its run.
    Demo: () => (
      <View>
        {LINES.map(({ text, isOwn, isFirst = false, isLast = false }) => (
          <UserMessageView
            key={text}
            message={write(text, text)}
            messageSender={HOST}
            isSenderCurrentUser={isOwn}
            shouldShowSender={isFirst}
            shouldShowProfilePhoto={isLast}
            isRead={isOwn}
            isSenderTheHost={!isOwn}
            timestamp="1:48 PM"
            renderParsedMessage={(message) => <Bubble message={message} isOwn={isOwn} />}
          />
        ))}
      </View>
    ),
  },
  {
    name: 'ContextMenu',
    from: '@/screens/App/messages/conversation/views/ContextMenu',
    use: "The phone's own menu on a long press, or a right click.",
    // One bubble for each side. Both messages have the id '1', so the key comes from the side,
    // turned into a string because a boolean isn't a valid key type.
    Demo: () =>
      [false, true].map((isOwn) => <Bubble key={`${isOwn}`} isOwn={isOwn} message={write('1', 'Hold me')} />),
  },
  {
    name: 'CircumventionWarningMessage',
    from: '@/screens/App/messages/conversation/views/CircumventionWarningMessage',
    use: 'The app reminds of keeping contact and payment on the marketplace.',
    // Text and time are the same in both; only the reader's role changes, so a difference between
    // the two comes from `isCurrentUserHost`.
    Demo: () =>
      [false, true].map((isHost) => (
        <Specimen key={`${isHost}`} caption={isHost ? 'isCurrentUserHost' : 'to a guest'}>
          <CircumventionWarningMessage
            message={REMINDER.message}
            createdAt={REMINDER.createdAt}
            isCurrentUserHost={isHost}
          />
        </Specimen>
      )),
  },
  {
    name: 'FansMessage',
    from: '@/screens/App/messages/conversation/views/FansMessage',
    use: 'The promo code that a host sends to their fans.',
    // One offer of 15 percent and one of a fixed amount of 20. The first expiry lies seven years
    // after the second, so on a clock between them one code still runs while the other has run
    // out. Once the clock passes the later one, both are expired and the running state is no
    // longer shown.
    Demo: () => (
      <>
        <FansMessage
          message={fansMessage('2031-07-04T23:59:00', {
            promoCodeOffType: 'percent',
            promoCodeOffAmount: 15,
          })}
        />
        <FansMessage
          message={fansMessage('2024-07-04T23:59:00', { promoCodeOffType: 'amount', promoCodeOffAmount: 20 })}
        />
      </>
    ),
  },
  {
    name: 'RefundSystemMessage',
    from: '@/screens/App/messages/conversation/views/RefundSystemMessage',
    use: 'A refund was made.',
    Demo: () => (
      <RefundSystemMessage
        icon="CheckFilled"
        message="Daniel refunded $40.00. It was sent to your card. It can take up to 7 days to arrive."
      />
    ),
  },
  {
    name: 'RequestRefundSystemMessage',
    from: '@/screens/App/messages/conversation/views/RequestRefundSystemMessage',
    use: 'A guest asks for a refund. Only the host gets the `link` to make it.',
    Demo: () => (
      <RequestRefundSystemMessage
        icon="Info"
        message="Maya requested a refund. The heater was off."
        link="Tap here to initiate refund"
      />
    ),
  },
  {
    name: 'ConversationMessageSkeleton',
    from: '@/screens/App/messages/conversation/views/ConversationMessageSkeleton',
    use: 'A message, or with `addDivider` a conversation, to come. ConversationLoadingView draws 15.',
    // The spread of `{ addDivider }` is the same as writing `addDivider={addDivider}`.
    Demo: () =>
      [false, true].map((addDivider) => (
        <ConversationMessageSkeleton key={`${addDivider}`} {...{ addDivider }} />
      )),
  },
  {
    name: 'ConversationRightBarButton',
    from: '@/screens/App/messages/conversation/header/ConversationRightBarButton',
    use: "At the right of a conversation's header.",
    Demo: () => (
      <View style={styles.header}>
        <ConversationRightBarButton onPress={() => {}} />
      </View>
    ),
  },
  {
    name: 'ReportConversationSheet',
    from: '@/screens/App/messages/report/ReportConversationSheet',
    use: 'Leads to support, or to blocking somebody for good.',
    Demo: () => (
      <>
        <Sheet kind="known" />
        <Sheet kind="report" />
      </>
    ),
  },
  {
    name: 'QuickRepliesSheet',
    from: '@/screens/App/messages/quick-replies/QuickRepliesSheet',
    use: 'What a host answers with again and again. useQuickReplies gives it its props.',
    // `Object.keys` is typed as plain strings, so the assertion gives back the key union that
    // `QuickReplies` needs to look up its props. The buttons follow the order in which `REPLIES`
    // is written.
    Demo: () =>
      (Object.keys(REPLIES) as (keyof typeof REPLIES)[]).map((state) => (
        <QuickReplies key={state} state={state} />
      )),
  },
];

/**
 * Shows the message's text inside the long-press menu and appends the name of the action chosen
 * last, so a press can be seen to have arrived: 'Hold me' becomes 'Hold me (name)'. Each bubble
 * keeps its own choice, and nothing is carried out.
 */
function Bubble({ message, isOwn }: { message: MessageEntity; isOwn: boolean }) {
  const [choice, setChoice] = useState('');
  return (
    <ContextMenu
      actions={userMessageActions}
      side={isOwn ? 'right' : 'left'}
      onPress={({ nativeEvent }) => setChoice(nativeEvent.name)}
      style={isOwn ? styles.own : styles.other}
    >
      <View style={[styles.bubble, isOwn && styles.ownBubble]}>
        <Text preset="subheadline" color={isOwn ? 'white' : 'dark-gray'}>
          {message.message}
          {!!choice && ` (${choice})`}
        </Text>
      </View>
    </ContextMenu>
  );
}

/**
 * A button and the sheet that it opens. 'known' passes `HOST` as the other participant; 'report'
 * passes undefined, the case in which nobody has been loaded or named yet.
 */
function Sheet({ kind }: { kind: 'report' | 'known' }) {
  // Null until the sheet sets its handle, hence the `?.` at the call: a press before that does
  // nothing.
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button
        text={kind === 'known' ? 'Report Daniel' : 'Nobody known yet'}
        onPress={() => sheet.current?.present()}
      />
      <ReportConversationSheet forwardRef={sheet} otherParticipant={kind === 'known' ? HOST : undefined} />
    </>
  );
}

/**
 * One button with its own sheet for one entry of `REPLIES`. Choosing a template, going to manage
 * them and closing all just dismiss the sheet. The entry's props are spread last, so a callback
 * added to an entry would replace the one given here.
 */
function QuickReplies({ state }: { state: keyof typeof REPLIES }) {
  const sheet = useRef<SheetHandle>(null);
  // Reads the ref when called, not when rendered, so it can be handed to the sheet before the
  // handle exists.
  const close = () => sheet.current?.dismiss();
  return (
    <>
      <Button text={state} onPress={() => sheet.current?.present()} />
      <QuickRepliesSheet
        forwardRef={sheet}
        onClose={close}
        onPressTemplate={close}
        onPressManage={close}
        {...REPLIES[state]}
      />
    </>
  );
}

/**
 * `own` and `other` go on the menu around a bubble and push it to its side, at most 70% wide.
 * `ownBubble` is listed after `bubble`, so its background replaces the gray while padding and
 * radius stay.
 */
const styles = StyleSheet.create({
  own: { alignSelf: 'flex-end', maxWidth: '70%' },
  other: { alignSelf: 'flex-start', maxWidth: '70%' },
  bubble: { padding: 14, borderRadius: radius.sm, backgroundColor: colors['gray-3'] },
  ownBubble: { backgroundColor: colors['background-accent'] },
  header: { flexDirection: 'row', padding: presets[3] },
});
