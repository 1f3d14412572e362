import { colors, IconButton, radius, Text } from 'korvane';
import { memo, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Fonts } from '@/components';
import { useDebouncedCall } from '@/core/useDebouncedCall';

type Props = {
  title: string;
  subtitle?: string;
  value: number;
  /** Asks for another value. The row keeps none of its own. */
  onChange(value: number): void;
  minValue?: number;
  /** The plus button is off. */
  maxDisabled?: boolean;
  allowKeyboardInput?: boolean;
};

/** Keeps the ages together on a small phone. */
const NON_BREAKING_HYPHEN = '\u2011';

/** How many of a kind are coming: counted by a stepper and, where allowed, typed. */
export const SelectorItem = memo(function SelectorItem({
  title,
  subtitle,
  value,
  onChange,
  minValue = 0,
  maxDisabled = false,
  allowKeyboardInput = false,
}: Props) {
  /** Unset until something is typed. */
  const [typed, setTyped] = useState<string>();
  const [isEditing, setEditing] = useState(false);
  const isErasing = useRef(false);

  // Typed digits are taken after a pause and not on blur: pressing the screen's button doesn't always take the focus.
  const take = useDebouncedCall((text: string) => onChange(Math.max(Number(text), minValue)));

  function edit(text: string) {
    const digits = isErasing.current ? '' : text;
    isErasing.current = false;
    // A number pad also has a sign and a point.
    if (/\D/.test(digits)) return;
    setTyped(digits);
    take(digits);
  }

  const isAtFloor = value <= minValue || isEditing;
  const isAtCeiling = maxDisabled || isEditing;

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text preset="headline" weight="regular">
          {title.replace('-', NON_BREAKING_HYPHEN)}
        </Text>
        {!!subtitle && (
          <Text preset="subheadline" color="secondary">
            {subtitle}
          </Text>
        )}
      </View>
      <IconButton
        icon="minus"
        accessibilityLabel={`Decrease ${title}`}
        // Not `disabled`, which would take the focus from a keyboard that has just pressed it.
        aria-disabled={isAtFloor}
        onPress={() => !isAtFloor && onChange(value - 1)}
        iconColor="blue"
        style={isAtFloor && styles.off}
      />
      {allowKeyboardInput ? (
        <TextInput
          accessibilityLabel={title}
          value={isEditing ? (typed ?? '') : String(value)}
          placeholder={String(typed === undefined ? value : minValue)}
          placeholderTextColor={colors['text-tertiary']}
          onFocus={() => setEditing(true)}
          onKeyPress={({ nativeEvent }) => {
            isErasing.current = nativeEvent.key === 'Backspace';
            if (isErasing.current) {
              setTyped('');
              take('');
            }
          }}
          onChangeText={edit}
          onBlur={() => {
            take.flush();
            setEditing(false);
            setTyped(undefined);
          }}
          inputMode="numeric"
          enterKeyHint="done"
          maxLength={3}
          maxFontSizeMultiplier={1.4}
          style={[styles.box, styles.field, isEditing && styles.editing]}
        />
      ) : (
        <View style={styles.box}>
          <Text aria-live="polite" weight="semibold" maxFontSizeMultiplier={1.4}>
            {value}
          </Text>
        </View>
      )}
      <IconButton
        icon="plus"
        accessibilityLabel={`Increase ${title}`}
        aria-disabled={isAtCeiling}
        onPress={() => !isAtCeiling && onChange(value + 1)}
        iconColor="blue"
        style={isAtCeiling && styles.off}
      />
    </View>
  );
});

const BOX = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60 },
  words: { flex: 1 },
  off: { opacity: 0.4 },
  box: {
    width: BOX,
    height: BOX,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
  },
  field: {
    padding: 0,
    fontFamily: Fonts.Proxima_Bold,
    fontSize: 16,
    color: colors['text-primary'],
    textAlign: 'center',
  },
  editing: { borderWidth: 2, borderColor: colors['border-accent'], outlineStyle: 'solid', outlineWidth: 0 },
});
