/*
 * Changes a guest count by button or by typing. The owner keeps the count; the row holds just the
 * text being typed, and reports a new count through `onChange`. Typed text waits in a debounced
 * call until the blur flushes it or a step cancels it. Both ways end in `ask`, which applies the
 * limits, so the rules are the same for a typed number and a pressed button.
 */
import { colors, IconButton, radius, Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Fonts, moderateScale, verticalSpacing } from '@/components';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import type { GuestCounts } from '@/domain/search/guestCounts';
import { systemAlert } from '@/platform/systemAlert';

export const MAX_GUESTS = 100;

type Props = {
  label: string;
  stateKey: keyof GuestCounts;
  value?: number;
  /** How many of this kind there is room for beside the rest of the party. */
  maxValue: number;
  /** At `maxValue` the plus button rests. Otherwise a press says why it adds nobody. */
  restsWhenFull?: boolean;
  onChange(change: Partial<GuestCounts>): void;
};

/** How many of a kind are coming: counted by a stepper or typed. */
export function GuestRow({ label, stateKey, maxValue, restsWhenFull = false, onChange, ...given }: Props) {
  // Adults cannot fall below 1, the other kinds can reach 0. The same number stands in for a
  // missing `value`.
  const least = stateKey === 'adults' ? 1 : 0;
  const { value = least } = given;
  const field = useRef<TextInput>(null);
  /** Unset unless the field has the focus. */
  const [typed, setTyped] = useState<string>();

  // The two limits work differently: a number above `maxValue` is refused with an alert and the
  // count stays, while one below the floor is raised, so -3 adults become 1. A count equal to the
  // present one is not reported.
  function ask(wanted: number) {
    if (wanted > maxValue) {
      systemAlert.show('Too many guests', `Total number of guest cannot be more than ${MAX_GUESTS}.`);
      return;
    }
    const count = Math.max(wanted, least);
    if (count !== value) onChange({ [stateKey]: count });
  }

  // It waits for the field to lose the focus, which a press on the screen's button need not bring about.
  const take = useDebouncedCall((text: string) => {
    // Takes the whole number at the start of the text. An empty or wordy text gives NaN and leaves
    // the count alone.
    const count = Number.parseInt(text, 10);
    if (!Number.isNaN(count)) ask(count);
  });

  function step(by: number) {
    // Steps from the typed number if there is one: with a count of 4 and "12" in the field, plus
    // asks for 13.
    const count = Number.parseInt(typed ?? '', 10);
    // Must come before the blur, whose handler flushes the waiting text and would ask for the
    // typed number as well.
    take.cancel();
    field.current?.blur();
    setTyped(undefined);
    ask((Number.isNaN(count) ? value : count) + by);
  }

  const isEditing = typed !== undefined;
  // Typed text keeps the minus button working at the floor, because the step starts from that
  // text: 5 typed over 1 steps down to 4.
  const isAtFloor = value <= least && !typed;
  const isFull = restsWhenFull && value >= maxValue;

  return (
    <View style={styles.row}>
      <Text preset="headline" style={styles.label}>
        {label}
      </Text>
      <IconButton
        icon="minus"
        accessibilityLabel={`Decrease ${label}`}
        aria-disabled={isAtFloor}
        onPress={() => !isAtFloor && step(-1)}
        {...button}
        style={[styles.button, isAtFloor && styles.faded]}
      />
      <TextInput
        ref={field}
        accessibilityLabel={label}
        value={typed ?? String(value)}
        placeholder={String(value)}
        placeholderTextColor={colors['text-tertiary']}
        onFocus={() => setTyped('')}
        onChangeText={(text) => {
          setTyped(text);
          take(text);
        }}
        onBlur={() => {
          // Sends the last text at once, before the field goes back to showing the owner's count.
          take.flush();
          setTyped(undefined);
        }}
        inputMode="numeric"
        enterKeyHint="done"
        maxLength={3}
        maxFontSizeMultiplier={1.4}
        style={[styles.field, isEditing && styles.editing]}
      />
      <IconButton
        icon="plus"
        accessibilityLabel={`Increase ${label}`}
        aria-disabled={isFull}
        onPress={() => !isFull && step(1)}
        {...button}
        style={[styles.button, isFull && styles.faded]}
      />
    </View>
  );
}

const button = { size: 'xs', iconColor: colors['accent-500'] } as const;
const BUTTON = moderateScale(34);
const FIELD = moderateScale(44);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: verticalSpacing.small },
  label: { flex: 1 },
  button: { width: BUTTON, height: BUTTON, backgroundColor: colors['accent-100'] },
  faded: { opacity: 0.5 },
  field: {
    width: FIELD,
    height: FIELD,
    padding: 0,
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-primary'],
    fontFamily: Fonts.Proxima_Bold,
    fontSize: 17,
    color: colors['text-primary'],
    textAlign: 'center',
  },
  editing: { borderWidth: 2, borderColor: colors['border-accent'], outlineStyle: 'solid', outlineWidth: 0 },
});
