/*
 * Shows a nearly full-height sheet with a large field for the person's draft. The field reads and
 * writes the store entry that the conversation's own field uses, so text carries over both ways
 * without being passed along. Closing dismisses the keyboard and the sheet but does not touch the
 * draft; sending hands the text to the caller and does not close the sheet here.
 */
import { colors, presets, Touchable, textPresets } from 'korvane';
import type { RefObject } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet, horizontalSpacing, LagunexSvg, type SheetHandle, TextField } from '@/components';
import { useMessageStore } from '@/screens/App/messages/messageStore';

type Props = {
  /** Whom the message is for. */
  personId: string;
  sheetRef: RefObject<SheetHandle | null>;
  handleDismiss?(): void;
  onChange?(): void;
  /**
   * Gets the text as it stands, with any spaces at its ends.
   */
  onSendMessage?(text: string): void;
};

/** Room for a long message. It edits the same text as the conversation's own field. */
export function ConversationMessageSheet({
  personId,
  sheetRef,
  handleDismiss,
  onChange,
  onSendMessage,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  // Runs when the handle is pressed. The ref is null while no sheet is mounted, in which case
  // handleDismiss is still called.
  const close = () => {
    Keyboard.dismiss();
    sheetRef.current?.dismiss();
    handleDismiss?.();
  };

  return (
    <CustomSheet
      isModal
      customContent
      customStyle={{ paddingBottom: bottom }}
      sheetRef={sheetRef}
      snapPoints={['95%']}
      keyboardBehavior="extend"
      accessibilityLabel="Message"
      handleComponent={() => <Handle onPress={close} />}
    >
      <LongMessage personId={personId} onChange={onChange} onSend={onSendMessage} />
    </CustomSheet>
  );
}

const Handle = ({ onPress }: { onPress(): void }) => (
  <Touchable aria-label="Close" pressedOpacity={0.5} onPress={onPress} style={styles.handle}>
    <LagunexSvg icon="ChevronDown" width={20} height={20} color={colors['text-secondary']} />
  </Touchable>
);

type LongMessageProps = { personId: string; onChange?(): void; onSend?(text: string): void };

/**
 * Subscribes to the draft here rather than in the sheet, so typing renders only this part again.
 * In the sheet, each letter would also make a new handleComponent function.
 */
function LongMessage({ personId, onChange, onSend }: LongMessageProps) {
  const message = useMessageStore(({ drafts }) => drafts[personId] ?? '');
  const setDraft = useMessageStore((state) => state.setDraft);
  // Text of nothing but spaces or line breaks counts as empty and disables the button.
  const isEmpty = !message.trim();

  return (
    <View style={styles.content}>
      <TextField
        multiline
        isBottomSheet
        autoFocus
        preset="filledSoft"
        placeholder="Write a message"
        accessibilityLabel="Message"
        textAlignVertical="top"
        value={message}
        onChangeText={(text) => {
          setDraft(personId, text);
          onChange?.();
        }}
        wrapperStyle={styles.filling}
        style={styles.field}
        inputStyle={styles.input}
      />
      <Touchable aria-label="Send" disabled={isEmpty} onPress={() => onSend?.(message)} style={styles.send}>
        <LagunexSvg
          icon={isEmpty ? 'PaperPlaneRight' : 'PaperPlaneRightFilled'}
          width={30}
          height={30}
          color={isEmpty ? colors['neutralLight-500'] : colors['accent-500']}
        />
      </Touchable>
    </View>
  );
}

/**
 * The send button is placed from the edge of content, whose padding does not move an absolute
 * child. Its offsets therefore repeat that padding and add presets[2], which puts it just inside
 * the field's corner.
 */
const styles = StyleSheet.create({
  handle: { alignItems: 'center', justifyContent: 'center', height: 44 },
  content: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  filling: { flex: 1 },
  field: { flex: 1, borderRadius: 16, alignItems: 'stretch' },
  // The button lies over the last line.
  input: { ...textPresets.proxima.body, paddingBottom: 44 },
  send: {
    position: 'absolute',
    right: horizontalSpacing.midLarge + presets[2],
    bottom: presets[3] + presets[2],
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
