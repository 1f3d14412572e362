/*
 * Draws one large amount with its currency sign and its "/hr" or "/day", and shows an error while
 * the text can't be read as an amount. The caller owns the text: each change goes up through
 * onChangeText and comes back as a prop. Parsing here serves the error alone, so whoever saves has
 * to parse the text again and decide whether the number will do.
 */
import { colors, presets, radius, Text, textColor } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { bareInput } from '@/components/form/bareInput';
import { FieldBox } from '@/components/form/FieldBox';
import { FieldError } from '@/components/form/FieldError';
import { SheetTextInput } from '@/components/form/SheetTextInput';
import { useField } from '@/components/form/useField';
import { Fonts } from '@/components/theme/Fonts';
import { Localization } from '@/core/localization/Localization';
import { parseAmount } from '@/domain/listing-pricing/parseAmount';

type Props = {
  /** Spoken, since the sheet's title says it already. */
  label: string;
  /** As typed. `parseAmount` reads it. */
  text: string;
  onChangeText(text: string): void;
  /**
   * Shown while the text is empty. It is never reported as an amount.
   */
  placeholder: string;
  per: 'hr' | 'day';
  /** Of the listing, whose currency the amount is in. */
  countryCode?: string;
};

/** The one large price of a sheet. */
export function AmountField({ label, text, placeholder, per, countryCode, onChangeText }: Props) {
  // Blank text, spaces included, is no mistake: the field stays quiet until something is typed. An
  // amount that parses but is out of range, such as zero, isn't faulted here either.
  const isUnreadable = text.trim() !== '' && parseAmount(text) === undefined;
  const problem = isUnreadable ? 'Please enter an amount, such as 25 or 25.50' : undefined;
  // The hook gets no input props of its own. What it returns is spread first on the input below,
  // so the value, handlers and style written there win over any of the same name.
  const { isFocused, inputProps, focusInput, errorId } = useField({}, { label, error: problem });

  return (
    <View style={styles.field}>
      <FieldBox hasRing={isFocused} onPress={focusInput} style={styles.box}>
        <Text preset="title-2" color="secondary">
          {Localization(countryCode).formatCurrency(0).replace('0', '')}
        </Text>
        <SheetTextInput
          {...inputProps}
          autoFocus
          selectTextOnFocus
          inputMode="decimal"
          maxLength={9}
          placeholder={placeholder}
          placeholderTextColor={textColor.tertiary}
          value={text}
          onChangeText={onChangeText}
          style={[bareInput, styles.amount]}
        />
        <Text weight="semibold" color="secondary">{`/${per}`}</Text>
      </FieldBox>
      <FieldError id={errorId} message={problem} style={styles.problem} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: presets[2] },
  box: {
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  amount: { height: 84, textAlign: 'center', fontFamily: Fonts.Proxima_Bold, fontSize: 44 },
  problem: { textAlign: 'center' },
});
