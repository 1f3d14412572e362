import { colors, presets, radius, Typography, textColor } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { FieldError } from '@/components/form/parts/FieldError';
import type { InputProps } from '@/components/form/parts/InputProps';
import { useField } from '@/components/form/parts/useField';
import { Fonts } from '@/components/theme/Fonts';
import { Localization } from '@/core/localization/Localization';

type Props = InputProps & {
  /** Only for screen readers: a title above the field shows it already. */
  label: string;
  value: string;
  /** What is wrong with the number. */
  problem?: string;
  /** After the number, such as "per hour". */
  suffix?: string;
  /** Not an amount of money: it has no fraction and no currency. */
  isCount?: boolean;
  /** Of the listing, whose currency the amount is in. */
  countryCode?: string;
  /** A sheet has one of its own, which moves with the keyboard. */
  Input?: ComponentType<InputProps>;
};

const ROOMY_LENGTH = 4;

/** The one number that a sheet or dialog asks for. */
export function LargeNumberField({
  label,
  problem,
  suffix,
  isCount = false,
  countryCode,
  Input = TextInput,
  ...input
}: Props) {
  const { isFocused, inputProps, focusInput, errorId } = useField(input, { label, error: problem });

  return (
    <View>
      <FieldBox hasRing={isFocused} onPress={focusInput} style={styles.box}>
        {!isCount && (
          <Typography size="lg" weight="bold" color="secondary">
            {Localization(countryCode).formatCurrency(0).replace('0', '')}
          </Typography>
        )}
        <Input
          selectTextOnFocus
          inputMode={isCount ? 'numeric' : 'decimal'}
          maxLength={9}
          maxFontSizeMultiplier={1.3}
          placeholderTextColor={colors['text-tertiary']}
          {...input}
          {...inputProps}
          style={[bareInput, styles.number, input.value.length > ROOMY_LENGTH && styles.long]}
        />
        {suffix && (
          <Typography weight="medium" color="secondary">
            {suffix}
          </Typography>
        )}
      </FieldBox>
      {problem && <FieldError id={errorId} message={problem} weight="semibold" style={styles.problem} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  number: {
    height: 76,
    textAlign: 'center',
    fontFamily: Fonts.Proxima_Bold,
    fontSize: 40,
    color: textColor.primary,
  },
  // On a small phone, a larger one would be cut off.
  long: { fontSize: 26 },
  problem: { marginTop: presets[2], textAlign: 'center' },
});
