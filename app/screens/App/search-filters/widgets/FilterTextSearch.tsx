/*
 * Collects free search terms: a text field on top, and below it a pressable pill for each term.
 * The terms belong to the parent and only the unfinished text is local. Leaving the field, or a
 * flush of pending edits, commits that text; `addKeywords` merges it into the terms, and the
 * parent hears of it if the list has grown. Pressing a pill reports the list without that term.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { useField } from '@/components/form/parts/useField';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { usePendingEdit } from '@/domain/search/widgets/usePendingEdit';
import { addKeywords, removeKeyword, shortenKeyword } from './keywords';

type Props = { filter: SearchFilter; value: string[]; onValueUpdated: (terms: string[]) => void };

/** Words of the guest's own that a listing should match. */
export function FilterTextSearch({ filter, value, onValueUpdated }: Props) {
  return (
    <View style={styles.container}>
      <KeywordField
        key={filter.filter_key}
        label={filter.label}
        onCommit={(text) => {
          // Repeats, blanks and lone commas add nothing. With `['Grill', 'slide']`, typing "grill"
          // gives two terms again, so no update goes out, while "fire pit" gives three.
          const terms = addKeywords(value, text);
          if (terms.length > value.length) onValueUpdated(terms);
        }}
      />
      {value.length > 0 && (
        <View style={styles.terms}>
          {value.map((term) => (
            <Touchable
              key={term}
              aria-label={`Remove ${term}`}
              onPress={() => onValueUpdated(removeKeyword(value, term))}
              style={styles.term}
            >
              <Text preset="subheadline" numberOfLines={1} style={styles.text}>
                {shortenKeyword(term)}
              </Text>
              <LagunexSvg
                icon="Close"
                width={moderateScale(16)}
                height={moderateScale(16)}
                color={colors['text-secondary']}
              />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `onCommit` gets the raw text: splitting at commas and trimming are left to the receiver.
 */
type KeywordFieldProps = { label: string; onCommit: (text: string) => void };

/** Hands over what was typed when it is left. */
function KeywordField({ label, onCommit }: KeywordFieldProps) {
  const [text, setText] = useState('');
  const clear = () => setText('');
  // This runs on blur and on a flush, and both may happen for the same text. Clearing the field
  // makes the later call, after a render, find nothing to do.
  const commit = () => {
    // Only an empty field stops here. Text made of spaces goes on, so it is cleared from the field
    // and then dropped by `addKeywords`.
    if (!text) return;
    clear();
    onCommit(text);
  };
  // On the phone a press on the screen's button leaves the focus here.
  usePendingEdit(text !== '', { flush: commit, cancel: clear });
  // The blur handler goes through `useField` rather than straight onto the input, as `inputProps`
  // is spread there. `focusInput` lets a press anywhere on the box start typing.
  const { isFocused, inputProps, focusInput } = useField({ accessibilityLabel: label, onBlur: commit });

  return (
    <FieldBox hasRing={false} onPress={focusInput} style={[styles.box, isFocused && styles.focused]}>
      <LagunexSvg
        icon="SearchLeft"
        width={moderateScale(18)}
        height={moderateScale(18)}
        color={colors['text-primary']}
      />
      <TextInput
        {...inputProps}
        value={text}
        onChangeText={setText}
        placeholder="Backyard, grill, luxury..."
        placeholderTextColor={colors['text-tertiary']}
        autoComplete="off"
        textContentType="none"
        returnKeyType="done"
        style={styles.input}
      />
    </FieldBox>
  );
}

/**
 * `box` has its border of 2 at all times, in the colour of its background. Focus changes only the
 * colour, so nothing moves. `maxWidth` on a term, with `flexShrink` on its text, keeps a long word
 * within the row.
 */
const styles = StyleSheet.create({
  container: { gap: presets[3] },
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  term: {
    maxWidth: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-tertiary'],
  },
  text: { flexShrink: 1 },
  box: {
    height: 56,
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 2,
    borderRadius: 25,
    borderColor: colors['background-tertiary'],
    backgroundColor: colors['background-tertiary'],
  },
  focused: { borderColor: colors['border-inverse'] },
  input: bareInput,
});
