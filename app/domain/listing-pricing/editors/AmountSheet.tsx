import { Text } from 'korvane';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EditSheet } from '@/components/sheet/EditSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { parseAmount } from '@/domain/listing-pricing/parseAmount';
import { AmountField } from './AmountField';

type Props = Pick<ComponentProps<typeof AmountField>, 'per' | 'countryCode'> & {
  title: string;
  subtitle?: string;
  /** Under the field. */
  hint?: string;
  amount: number;
  canBeFree?: boolean;
  onSave(amount: number): void;
  /** When the sheet has gone. */
  close(): void;
};

const toText = (amount: number) => (Number.isInteger(amount) ? `${amount}` : amount.toFixed(2));

/** Asks for one price. Opens as it is drawn. */
export function AmountSheet({
  title,
  subtitle,
  hint,
  amount: former,
  canBeFree = false,
  onSave,
  close,
  ...field
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  const [text, setText] = useState(former > 0 ? toText(former) : '');
  const amount = parseAmount(text);
  const isUsable = amount !== undefined && (amount > 0 || canBeFree);

  function save() {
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
      <AmountField
        {...field}
        label={subtitle ? `${title}, ${subtitle}` : title}
        text={text}
        placeholder={toText(former)}
        onChangeText={setText}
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
