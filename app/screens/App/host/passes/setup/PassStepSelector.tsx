import { colors, presets, radius, Text, textColor } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { AccessibilityInfo, StyleSheet, TextInput, View } from 'react-native';
import { Button, StrokeGlyphIcon } from '@/components';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { useField } from '@/components/form/parts/useField';
import { Fonts } from '@/components/theme/Fonts';

type Props = {
  /** What is counted, in the singular. */
  unit: string;
  selectedValue: number;
  setSelectedValue(value: number): void;
  minValue?: number;
  maxValue?: number;
};

const ANY_THREE_DIGITS = 999;

/** What a screen's `extraHeight` keeps in sight under the number. */
export const UNIT_HEIGHT = 40;

/** A number to count up and down, or to type. */
export function PassStepSelector({
  unit,
  selectedValue,
  setSelectedValue,
  minValue = 1,
  maxValue = ANY_THREE_DIGITS,
}: Props) {
  /** What is being typed, and the number to go back to if nothing comes of it. */
  const [typing, setTyping] = useState<{ text: string; former: number }>();
  const shown = String(Math.round(selectedValue * 100) / 100);
  const { isFocused, inputProps, focusInput } = useField(
    {
      onFocus: () => setTyping({ text: '', former: selectedValue }),
      onBlur: () => setTyping(undefined),
    },
    { label: `Number of ${pluralize(unit)}` },
  );

  // The value follows each key, since a press on the screen's button saves it without ending the focus.
  function type(text: string) {
    const former = typing?.former ?? selectedValue;
    const digits = text.match(/^\d+/)?.[0];
    if (digits) setSelectedValue(Math.min(Math.max(Number(digits), minValue), maxValue));
    else if (text === '') setSelectedValue(former);
    else return;
    setTyping({ text: digits ?? '', former });
  }

  function step(next: number) {
    setTyping(undefined);
    setSelectedValue(next);
    AccessibilityInfo.announceForAccessibility(pluralize(unit, next, true));
  }

  return (
    <View style={styles.row}>
      <StepButton
        glyph="minus"
        label={`Fewer ${pluralize(unit)}`}
        isAtEnd={selectedValue <= minValue}
        onPress={() => step(Math.max(selectedValue - 1, minValue))}
      />
      <View style={styles.middle}>
        <FieldBox hasRing={isFocused} onPress={focusInput} style={styles.box}>
          <TextInput
            inputMode="numeric"
            enterKeyHint="done"
            maxFontSizeMultiplier={1.2}
            // Android also cuts the value that it is given: with a limit of 7, a stored "2.5" would become "2".
            maxLength={Math.max(String(maxValue).length, shown.length)}
            value={typing?.text ?? shown}
            placeholder={shown}
            placeholderTextColor={colors['text-tertiary']}
            onChangeText={type}
            {...inputProps}
            style={[bareInput, styles.number]}
          />
        </FieldBox>
        <Text preset="subheadline" color="secondary">
          {pluralize(unit, selectedValue)}
        </Text>
      </View>
      <StepButton
        glyph="plus"
        label={`More ${pluralize(unit)}`}
        isAtEnd={selectedValue >= maxValue}
        onPress={() => step(Math.min(selectedValue + 1, maxValue))}
      />
    </View>
  );
}

type StepButtonProps = { glyph: 'minus' | 'plus'; label: string; isAtEnd: boolean; onPress(): void };

const StepButton = ({ glyph, label, isAtEnd, onPress }: StepButtonProps) => (
  <Button
    preset="skyFab"
    aria-label={label}
    aria-disabled={isAtEnd}
    activeOpacity={isAtEnd ? 1 : undefined}
    onPress={() => !isAtEnd && onPress()}
    style={[styles.button, isAtEnd && styles.atEnd]}
  >
    <StrokeGlyphIcon
      name={glyph}
      size={22}
      color={isAtEnd ? colors['border-primary'] : colors['accent-500']}
    />
  </Button>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: presets[4] },
  middle: { alignItems: 'center', gap: presets[1] },
  box: { width: 116, height: 76, borderRadius: radius.lg },
  number: {
    height: '100%',
    textAlign: 'center',
    fontFamily: Fonts.Proxima_ExtraBold,
    fontSize: 52,
    color: textColor.primary,
  },
  // Level with the number, not with its unit.
  button: { width: 56, height: 56, marginTop: 10 },
  atEnd: { backgroundColor: colors['gray-3'] },
});
