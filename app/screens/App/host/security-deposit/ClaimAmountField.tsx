/*
 * Takes the amount a host wants to keep, as text that the parent owns. Each change is read as a
 * number and replaced by the deposit if it is above it; leaving the field writes a readable amount
 * back within its limits. A line under the input tells of unreadable text, or of the limit that
 * was crossed.
 */
import { colors, TextInput as KorvaneTextInput, presets, radius, Text, textColor } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { StaticTextAreaInput } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { NO_AMOUNT } from '@/domain/listing-pricing/parseAmount';
import { clampClaim, readAmount, writeAmount } from './claimAmount';

const LABEL = 'Amount to keep';
const PLACEHOLDER = 'Enter amount';

type Props = {
  /** The deposit that is held, in the main unit. */
  held: number;
  text: string;
  formatAmount(amount: number): string;
  isFlagged: boolean;
  onChange(text: string): void;
};

/** While somebody types, only what is above the deposit is corrected. The rest is tidied when they are done. */
export function ClaimAmountField({ held, text, formatAmount, isFlagged, onChange }: Props) {
  const isSecondGeneration = useOnboardingV2();
  // Kept as state because the text is replaced at once: after 2,000 is typed against 1,500 held,
  // the text reads $1500 and no longer shows that it was too much. The next change sets it anew.
  const [isCapped, setIsCapped] = useState(false);
  const typed = readAmount(text);

  function type(next: string) {
    const amount = readAmount(next);
    const isAbove = typeof amount === 'number' && amount > held;
    setIsCapped(isAbove);
    onChange(isAbove ? writeAmount(held) : next);
  }

  // Unreadable text is left as it stands, so the host can correct it; 1,200.5 becomes $1200.50.
  function tidy() {
    if (typeof typed === 'number') onChange(writeAmount(clampClaim(typed, held)));
  }

  // Shared by both inputs, so the label and the tidying on blur stay the same in either look.
  const input = {
    accessibilityLabel: LABEL,
    keyboardType: 'decimal-pad',
    inputMode: 'decimal',
    onBlur: tidy,
  } as const;
  // Only hinted at while typing, as 0.5 may be on its way to a larger number.
  const isBelow = typeof typed === 'number' && typed < 1;

  return (
    <View style={styles.field}>
      {isSecondGeneration ? (
        <KorvaneTextInput
          {...input}
          placeholder={PLACEHOLDER}
          value={text}
          onChangeText={type}
          containerStyle={[styles.paper, isFlagged && flagged]}
          style={styles.typed}
        />
      ) : (
        <StaticTextAreaInput
          multiline={false}
          hideRemainingChars
          rules={{ placeholder: PLACEHOLDER }}
          value={text}
          handleOnChange={type}
          extraProps={input}
          overrideStyle={isFlagged && flagged}
        />
      )}
      {typed === null && <FieldError message={NO_AMOUNT} />}
      {(isCapped || isBelow) && (
        <Text preset="caption" color="secondary" aria-live="polite">
          {isCapped ? `You can keep up to ${formatAmount(held)}` : `You can keep ${formatAmount(1)} or more`}
        </Text>
      )}
    </View>
  );
}

/** The outline of a field that was left empty. */
export const flagged: ViewStyle = {
  outlineStyle: 'solid',
  outlineWidth: 1,
  outlineColor: colors['red-500'],
  borderRadius: radius.sm,
};

const styles = StyleSheet.create({
  field: { gap: presets[1] },
  // In the colour of the field below.
  paper: { backgroundColor: colors['background-primary'] },
  typed: { color: textColor.primary, letterSpacing: 0 },
});
