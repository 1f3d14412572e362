/*
 * Draws the search row as a controlled field: the parent owns the text, so what is typed goes out
 * through `onChange` and comes back as `value`. There are two ways out of a search. The x empties
 * the text but keeps the field ready for typing, while Clear leaves everything to `onClose`, with
 * which the hub drops the text and brings its tabs back.
 */
import { Button, colors, IconButton, presets, radius, TextInput, Typography } from 'korvane';
import { useRef } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = {
  value: string;
  /**
   * Also read out as the field's label, so leaving it out leaves the input without either.
   */
  placeholder?: string;
  /** How many rows were found. Absent until there is a search. */
  count?: number;
  /**
   * Gets the whole text each time, and an empty string from the x.
   */
  onChange(text: string): void;
  onClose(): void;
};

/** Takes the place of the hub's tabs while the host searches. */
export function ManageSearchField({ value, placeholder, count, onChange, onClose }: Props) {
  const input = useRef<NativeTextInput>(null);

  function empty() {
    // Once the parent passes the empty text back, the x goes away, so focus is handed to the input
    // for typing on.
    onChange('');
    input.current?.focus();
  }

  // The x depends on `!!value`, as a bare empty string must not be rendered inside a View. The
  // count is compared with undefined, so that a search without matches still says 0.
  return (
    <View style={styles.search}>
      <View style={styles.row}>
        <View style={styles.field}>
          <TextInput
            ref={input}
            icon="magnifying-glass"
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            value={value}
            onChangeText={onChange}
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="search"
            containerStyle={[styles.pill, !!value && styles.clearOfButton]}
          />
          {!!value && (
            <IconButton
              icon="x"
              size="xs"
              iconColor="text-secondary"
              accessibilityLabel="Empty the search"
              onPress={empty}
              style={styles.empty}
            />
          )}
        </View>
        <Button variant="ghost" size="sm" onPress={onClose}>
          Clear
        </Button>
      </View>
      {count !== undefined && (
        <Typography size="sm" color="text-secondary" aria-live="polite">
          {`${count} results found`}
        </Typography>
      )}
    </View>
  );
}

/**
 * Shared by the pill's minimum height and its right padding while the x shows, which keeps long
 * text from running under the button.
 */
const HEIGHT = 56;

const styles = StyleSheet.create({
  search: {
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[2],
    backgroundColor: colors['background-primary'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  field: { flex: 1, justifyContent: 'center' },
  pill: {
    minHeight: HEIGHT,
    paddingVertical: presets[2],
    paddingLeft: presets[3],
    paddingRight: presets[2],
    borderWidth: 0,
    borderRadius: radius.full,
  },
  clearOfButton: { paddingRight: HEIGHT },
  empty: { position: 'absolute', right: 12 },
});
