/*
 * Draws the bar in which a message is written: a quick-replies button if its handler is given, the
 * text field and the send button. The text lives in the message store under the person's id, not
 * in the component: a change goes to setDraft, then to onChange, and comes back through the
 * selector as the field's value. The send button and the key handler both go through send, which
 * hands the text to onSend and leaves the draft as it is.
 */
import ArrowsOut from '@phosphor-icons/core/assets/regular/arrows-out-simple.svg';
import Lightning from '@phosphor-icons/core/assets/regular/lightning.svg';
import { colors, presets, radius, Touchable, textPresets } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { bareInput } from '@/components/form/parts/bareInput';
import { useMessageStore } from '@/screens/App/messages/messageStore';
import { sendByKey } from './sendByKey';

const { lineHeight } = textPresets.proxima.body;
const BUTTON = 44;
const MAX_LINES = 5;
/**
 * Makes a field of one line as high as the buttons: with a line height of 24, 10 above and 10
 * below give 44. Five lines then reach 140, and longer text scrolls inside the field.
 */
const PADDING = (BUTTON - lineHeight) / 2;

type Props = {
  /** Whom the message is for. */
  personId: string;
  onChange(): void;
  /**
   * Gets the text untrimmed, but not a blank one.
   */
  onSend(text: string): void;
  onExpand(): void;
  /** For hosts. */
  onQuickReplies?(): void;
};

/** Where a message is written. Nothing else is drawn anew while one types. */
export function ConversationComposer({ personId, onChange, onSend, onExpand, onQuickReplies }: Props) {
  // Someone without a draft gives '', which keeps the field controlled from the first render on.
  const message = useMessageStore(({ drafts }) => drafts[personId] ?? '');
  const setDraft = useMessageStore((state) => state.setDraft);
  const [isTall, setTall] = useState(false);
  // Spaces and line breaks alone count as nothing, as they trim to ''.
  const canSend = message.trim() !== '';
  // Checks canSend itself, because a key press gets here without passing the disabled button.
  const send = () => {
    if (canSend) onSend(message);
  };

  return (
    <View style={styles.bar}>
      {onQuickReplies && (
        <SideButton label="Quick replies" onPress={onQuickReplies}>
          <Lightning width={24} height={24} color={colors['text-secondary']} />
        </SideButton>
      )}
      <View style={styles.field}>
        <TextInput
          multiline
          aria-label="Message"
          placeholder="Write a message"
          placeholderTextColor={colors['text-tertiary']}
          value={message}
          onChangeText={(text) => {
            setDraft(personId, text);
            onChange();
          }}
          // Tall enough for two buttons beside it.
          onContentSizeChange={({ nativeEvent }) => setTall(nativeEvent.contentSize.height >= 2 * BUTTON)}
          {...sendByKey(send)}
          style={styles.input}
        />
      </View>
      <View style={styles.buttons}>
        {isTall && canSend && (
          <Touchable aria-label="Write in full screen" onPress={onExpand} style={styles.expand}>
            <ArrowsOut width={20} height={20} color={colors['text-secondary']} />
          </Touchable>
        )}
        <Touchable
          aria-label="Send"
          disabled={!canSend}
          onPress={send}
          style={[styles.send, !canSend && styles.idle]}
        >
          <LagunexSvg
            icon="PaperPlaneRightFilled"
            width={22}
            height={22}
            color={canSend ? colors.white : colors['neutralLight-600']}
          />
        </Touchable>
      </View>
    </View>
  );
}

type SideButtonProps = { label: string; onPress(): void; children: ReactNode };

const SideButton = ({ label, onPress, children }: SideButtonProps) => (
  <Touchable aria-label={label} pressedOpacity={0.5} onPress={onPress} style={styles.side}>
    {children}
  </Touchable>
);

/**
 * The bar aligns its parts at the lower edge, so the side button stays down while the field grows.
 * The column of buttons stretches to the full height instead and packs downwards: expand (44)
 * stands on send (44), which makes the 88 that isTall waits for.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
    backgroundColor: colors.white,
  },
  side: { width: 36, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  field: {
    flex: 1,
    flexDirection: 'row',
    minHeight: BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: colors['background-tertiary'],
  },
  input: {
    ...bareInput,
    ...textPresets.proxima.body,
    maxHeight: MAX_LINES * lineHeight + 2 * PADDING,
    paddingHorizontal: presets[3],
    // Overrides the preset's padding.
    paddingTop: PADDING,
    paddingBottom: PADDING,
    color: colors['text-primary'],
  },
  buttons: { alignSelf: 'stretch', justifyContent: 'flex-end' },
  expand: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  send: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  idle: { backgroundColor: colors['background-tertiary'] },
});
