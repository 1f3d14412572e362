import { colors, presets, Text, textColor } from 'korvane';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { useField } from '@/components/form/parts/useField';
import { Fonts } from '@/components/theme/Fonts';
import type { PassDefaults } from '@/domain/passes/host/passesDefaults';
import { StepProblem } from './StepProblem';

type Props = {
  config: Pick<PassDefaults, 'maxPriceValue'>;
  /** In whole dollars; 0 while there is none. */
  price: number;
  setPrice(price: number): void;
};

/** The price of a month, typed large. It may be too high until the host is done. */
export function PassPriceSelector({ config: { maxPriceValue }, price, setPrice }: Props) {
  /** Kept afterwards, to say why a price that was too high has changed. */
  const [typed, setTyped] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const problem = Number(typed) > maxPriceValue ? `Please enter a value up to $${maxPriceValue}` : undefined;
  const text = isTyping ? typed : write(price);

  const { inputProps, focusInput, errorId } = useField(
    {
      onFocus() {
        setTyped(write(price));
        setIsTyping(true);
      },
      onBlur() {
        setIsTyping(false);
        if (typed) setPrice(Math.min(Math.max(Number(typed), 1), maxPriceValue));
      },
    },
    { label: 'Monthly price in dollars', error: problem },
  );

  function type(next: string) {
    // A sign after the number is dropped. "1,500" or "12.50" that is pasted would pass for 1 or 12 dollars.
    const digits = next.match(/^(\d+)\D*$/)?.[1];
    if (next && !digits) return;
    const amount = Number(digits ?? 0);
    setIsTyping(true);
    setTyped(write(amount));
    setPrice(amount);
  }

  return (
    <View style={styles.selector}>
      <View style={styles.problem}>{problem && <StepProblem id={errorId} message={problem} />}</View>
      <FieldBox hasRing={false} onPress={focusInput} style={styles.row}>
        <Text maxFontSizeMultiplier={1.2} style={styles.large}>
          $
        </Text>
        <TextInput
          autoFocus
          selectTextOnFocus
          inputMode="numeric"
          enterKeyHint="done"
          maxFontSizeMultiplier={1.2}
          maxLength={String(maxPriceValue).length}
          value={text}
          placeholder="0"
          placeholderTextColor={colors['text-tertiary']}
          onChangeText={type}
          {...inputProps}
          style={[bareInput, styles.large, styles.amount]}
        />
        <Text
          preset="title-3"
          weight="medium"
          color="secondary"
          maxFontSizeMultiplier={1.2}
          style={styles.month}
        >
          / month
        </Text>
      </FieldBox>
    </View>
  );
}

/** An empty field tells 0 by its placeholder, which the first digit replaces. */
const write = (price: number) => (price ? String(price) : '');

const styles = StyleSheet.create({
  selector: { alignItems: 'center' },
  // Keeps room for the problem, so that the price stays under the finger.
  problem: { minHeight: 28, justifyContent: 'center' },
  row: { width: 'auto', alignItems: 'center', justifyContent: 'center' },
  large: {
    fontFamily: Fonts.Proxima_ExtraBold,
    fontSize: 60,
    lineHeight: undefined,
    color: textColor.primary,
  },
  // As wide as what it holds, and the cursor.
  amount: { flex: -1, minWidth: 40, minHeight: 84, paddingRight: 2 },
  month: { marginLeft: presets[2] },
});
