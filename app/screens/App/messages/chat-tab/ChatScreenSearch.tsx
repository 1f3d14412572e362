/*
 * Keeps what is typed in its own state, so that the field follows each key, while the parent hears
 * of it through a debounced call. Submitting or clearing flushes that call instead of waiting out
 * the pause.
 */
import { colors, Icon, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutlineGlyphIcon, TextField } from '@/components';
import { useDebouncedCall } from '@/core/useDebouncedCall';

const PAUSE_MS = 500;

type Props = {
  searchValue: string;
  /** Hears of a text that has stood for a moment, and at once of one that is cleared or sent. */
  onTextChange(text: string): void;
  isLoading: boolean;
};

export function ChatScreenSearch({ searchValue, onTextChange, isLoading }: Props) {
  // The prop only seeds the field: a searchValue that changes after mounting does not show here.
  const [text, setText] = useState(searchValue);
  const tellLater = useDebouncedCall(onTextChange, PAUSE_MS);

  function change(next: string) {
    // The field is updated at once; only the report to the parent waits, so "po" typed on to
    // "pool" within 500 ms reports just "pool".
    setText(next);
    tellLater(next);
  }

  return (
    <View>
      <TextField
        preset="rounded"
        label="Search"
        hideLabel
        placeholder="Search"
        adornment={<OutlineGlyphIcon name="search1" size={24} color={colors['neutralLight-500']} />}
        value={text}
        onChangeText={change}
        onSubmitEditing={tellLater.flush}
        selectTextOnFocus
        autoCorrect={false}
        returnKeyType="search"
        loading={isLoading}
        inputStyle={styles.input}
        style={!!text && styles.clearable}
      />
      {!!text && (
        <Touchable
          aria-label="Clear search"
          onPress={() => {
            // The empty text must be queued before the flush, which then sends it in place of any
            // older text still waiting.
            change('');
            tellLater.flush();
          }}
          style={styles.clear}
        >
          <Icon name="x" width={18} color="text-secondary" />
        </Touchable>
      )}
    </View>
  );
}

const CLEAR = 44;

const styles = StyleSheet.create({
  input: { flex: 1 },
  clearable: { paddingRight: CLEAR },
  clear: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: CLEAR,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
