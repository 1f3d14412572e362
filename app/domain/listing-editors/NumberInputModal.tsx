import { Button, colors, IconButton, presets, radius, shadows, Typography } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { ModalView } from '@/components/modal/ModalView';
import { useOpeningState } from '@/components/modal/useOpeningState';
import { Localization } from '@/core/localization/Localization';
import { LargeNumberField } from '@/domain/listing-pricing/LargeNumberField';
import { NO_AMOUNT, parseAmount, toTypedAmount } from '@/domain/listing-pricing/parseAmount';

type EntryProps = {
  title: string;
  defaultVal?: number;
  /** After the number, such as "per hour". */
  suffix?: string;
  /** Not an amount of money: it has no fraction and no currency. */
  isCount?: boolean;
  /** Of the listing, whose currency the amount is in. */
  countryCode?: string;
  /** Without it, anything above 0. */
  min?: number;
  max?: number;
  onSave(value: number): void;
  onClose(): void;
};

/** A keyboard takes some 40 % of a phone, and the card stands in the middle of the rest. */
const KEYBOARD_SHARE = 0.4;
/** On the phone, a window that is still opening can't bring up the keyboard. */
const OPENED_MS = 250;

/** Asks for one number: mostly a price. It is checked on saving, and not while it is typed. */
export function NumberInputModal({ visible, ...entry }: EntryProps & { visible: boolean }) {
  const { height } = useWindowDimensions();
  const [typed, setTyped] = useOpeningState<string | undefined>(visible, () => undefined);

  return (
    <ModalView
      isVisible={visible}
      accessibilityLabel={entry.title}
      onBackdropPress={entry.onClose}
      style={{ paddingBottom: height * KEYBOARD_SHARE }}
    >
      {/* While the card fades out, a key can still reach its button. */}
      <Entry
        key={entry.title}
        {...entry}
        typed={typed}
        onType={setTyped}
        onSave={(value) => visible && entry.onSave(value)}
      />
    </ModalView>
  );
}

type TypingProps = {
  /** Undefined until the host types: the number as it stands is shown. */
  typed?: string;
  onType(text: string): void;
};

function Entry({
  title,
  defaultVal,
  typed,
  onType,
  suffix,
  isCount = false,
  countryCode,
  min,
  max,
  onSave,
  onClose,
}: EntryProps & TypingProps) {
  const text = typed ?? (defaultVal === undefined ? '' : toTypedAmount(defaultVal));
  const [problem, setProblem] = useState<string>();
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), OPENED_MS);
    return () => clearTimeout(timer);
  }, []);

  const write = (value: number) => (isCount ? `${value}` : Localization(countryCode).formatCurrency(value));

  function findProblem(value: number | undefined) {
    if (value === undefined || (isCount && !Number.isInteger(value)))
      return isCount ? 'Please enter a whole number' : NO_AMOUNT;
    if (min === undefined && value <= 0) return `Please enter more than ${write(0)}`;
    if (min !== undefined && value < min) return `Please enter at least ${write(min)}`;
    if (max !== undefined && value > max) return `Please enter ${write(max)} at most`;
  }

  function save() {
    const value = parseAmount(text);
    const found = findProblem(value);
    setProblem(found);
    if (found || value === undefined) {
      input.current?.focus();
      return;
    }
    onSave(value);
    onClose();
  }

  return (
    <View style={styles.card}>
      <IconButton
        icon="x"
        size="xs"
        iconColor="text-secondary"
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      />
      <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.title}>
        {title}
      </Typography>
      <LargeNumberField
        ref={input}
        label={title}
        value={text}
        placeholder="0"
        problem={problem}
        suffix={suffix}
        isCount={isCount}
        countryCode={countryCode}
        onChangeText={(next) => {
          onType(next);
          setProblem(undefined);
        }}
        onSubmitEditing={save}
      />
      <Button variant="primary" buttonStyle="capsule" size="lg" fullWidth onPress={save} style={styles.save}>
        {isCount ? 'Save' : 'Set price'}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '85%',
    maxWidth: 380,
    padding: presets[4],
    borderRadius: radius.xl,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  close: { position: 'absolute', top: presets[3], right: presets[3], zIndex: 1 },
  title: { marginHorizontal: presets[4], marginBottom: presets[3], textAlign: 'center' },
  save: { marginTop: presets[3] },
});
