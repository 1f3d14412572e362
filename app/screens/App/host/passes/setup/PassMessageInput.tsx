/*
 * Lets the host write a note to guests and shows how many characters are left. The text is held by
 * the parent, so the field and the counter both follow the message prop: with a limit of 200 and
 * 199 typed, it reads "1 character remaining".
 */
import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { TextArea } from '@/components';
import type { PassDefaults } from '@/domain/passes/host/passesDefaults';

/**
 * Only the length limit is taken from the pass's defaults, so any object with that field will do
 * as config.
 */
type Props = {
  config: Pick<PassDefaults, 'maxNoteLength'>;
  message: string;
  setMessage(message: string): void;
};

/** What the host tells guests of the pass. */
export const PassMessageInput = ({ config: { maxNoteLength }, message, setMessage }: Props) => (
  <View>
    <TextArea
      accessibilityLabel="Note"
      value={message}
      maxLength={maxNoteLength}
      onChangeText={setMessage}
      style={styles.box}
      inputStyle={styles.text}
    />
    <Text preset="caption" color="tertiary" style={styles.count}>
      {pluralize('character', maxNoteLength - message.length, true)} remaining
    </Text>
  </View>
);

/**
 * The minimum height is set on the text and not on the box, so the input itself is tall while
 * empty and the box grows around it.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'flex-start',
    marginTop: 0,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  text: { minHeight: 150, fontSize: 16 },
  count: { marginTop: presets[2] },
});
