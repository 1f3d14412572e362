/*
 * Holds the typed text of one price while its sheet is open and hands over a number only when that
 * text is usable. The text is parsed anew at each drawing, and the result steers the button, the
 * error and the save. Saving reports the amount first and then dismisses the sheet; close is left
 * to the sheet's own onClose.
 */
import { Text } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { EditSheet } from '@/components/sheet/EditSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { LargeNumberField } from '@/domain/listing-pricing/LargeNumberField';
import { NO_AMOUNT, parseAmount, toTypedAmount } from '@/domain/listing-pricing/parseAmount';

type Props = {
  title: string;
  subtitle?: string;
  /** Under the field. */
  hint?: string;
  amount: number;
  per: 'hr' | 'day';
  /** Of the listing, whose currency the amount is in. */
  countryCode?: string;
  /**
   * Lets zero be saved. Otherwise the amount must be above it.
   */
  canBeFree?: boolean;
  onSave(amount: number): void;
  /** When the sheet has gone. */
  close(): void;
};

/** Asks for one price. Opens as it is drawn. */
export function AmountSheet({
  title,
  subtitle,
  hint,
  amount: former,
  per,
  countryCode,
  canBeFree = false,
  onSave,
  close,
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  // A former price of 0 starts as an empty field with the 0 as placeholder, so there is nothing to
  // delete first. A price of 25 starts as typed text.
  const [text, setText] = useState(former > 0 ? toTypedAmount(former) : '');
  const amount = parseAmount(text);
  // An amount of 0 passes only with canBeFree. Without it the button is disabled, though no error
  // shows, since 0 can be read.
  const isUsable = amount !== undefined && (amount > 0 || canBeFree);

  function save() {
    // The keyboard's submit key calls this too, and the disabled button doesn't hold that back.
    if (!isUsable) return;
    onSave(amount);
    sheet.current?.dismiss();
  }

  return (
    <EditSheet
      forwardRef={sheet}
      title={title}
      subtitle={subtitle}
      height="85%"
      save={{ text: 'Set price', disabled: !isUsable, onPress: save }}
      onClose={close}
    >
      <LargeNumberField
        autoFocus
        Input={SheetTextInput}
        label={subtitle ? `${title}, ${subtitle}` : title}
        value={text}
        placeholder={toTypedAmount(former)}
        problem={text.trim() !== '' && amount === undefined ? NO_AMOUNT : undefined}
        suffix={`/${per}`}
        countryCode={countryCode}
        onChangeText={setText}
        onSubmitEditing={save}
      />
      {hint && (
        <Text color="secondary" style={styles.hint}>
          {hint}
        </Text>
      )}
    </EditSheet>
  );
}

const styles = StyleSheet.create({ hint: { textAlign: 'center' } });
