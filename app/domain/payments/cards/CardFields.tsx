/*
 * Draws the five inputs of a card and passes each edit up, keeping none of the card's text in
 * state of its own. The keyboard's "next" walks through the fields by their refs, and the last one
 * calls onSubmit. The leading digits of the card number choose its icon and mask. The expiry field
 * relies on the order of its two events: onChange notes a year written in full, and onChangeText
 * then reports it.
 */
import { presets } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { type IconName, LagunexSvg, TextField, type TextFieldProps } from '@/components';
import type { CardEntry } from './CardEntry';

type Props = {
  card: CardEntry;
  /**
   * Carries just the field that changed. The owner has to merge it into its current card, or the
   * other fields are lost.
   */
  onChange(changes: Partial<CardEntry>): void;
  /** The keyboard's last "next". */
  onSubmit(): void;
  isBottomSheet: boolean;
};

/** As wide as "Expiration", which would else be broken in two where text is large. */
const LONGEST_WORD = 76;
/** Autofill may write the year in full, of which the mask would keep the "20". */
const FULL_YEAR = /^(\d{2})\D*20(\d{2})$/;

/**
 * For the card number the second argument of onChangeText is reported and not the shown text,
 * since the entry holds digits without the mask's spaces. The CVC has no mask, so its other
 * characters are stripped by hand.
 */
export function CardFields({ card, onChange, onSubmit, isBottomSheet }: Props) {
  const number = useRef<TextInput>(null);
  const expiry = useRef<TextInput>(null);
  const cvc = useRef<TextInput>(null);
  const zip = useRef<TextInput>(null);
  // What onChange found, for onChangeText to use. A ref can be read at once, with no render
  // between the two events.
  const expiryInFull = useRef<string>(undefined);
  const look = findCardLook(card.cardNumber);
  const { fontScale } = useWindowDimensions();
  // At a font scale of 1.5 each box is at least 114 wide. The row wraps, so a box that no longer
  // fits moves to the next line.
  const third = [styles.third, { minWidth: LONGEST_WORD * fontScale }];

  // The submit behavior sends the event without blurring the field, so the keyboard stays up while
  // the focus moves on.
  const every: TextFieldProps = {
    preset: 'outlined',
    isBottomSheet,
    returnKeyType: 'next',
    submitBehavior: 'submit',
    style: styles.box,
    inputStyle: styles.input,
  };
  const digits: TextFieldProps = { ...every, keyboardType: 'number-pad' };

  return (
    <>
      <TextField
        {...every}
        testID="cardHolder"
        label="Card holder"
        placeholder="Name on card"
        value={card.cardHolder}
        onChangeText={(cardHolder) => onChange({ cardHolder })}
        maxLength={200}
        autoFocus
        autoComplete="cc-name"
        autoCapitalize="words"
        autoCorrect={false}
        onSubmitEditing={() => number.current?.focus()}
      />
      <TextField
        {...digits}
        forwardedRef={number}
        testID="cardNumber"
        label="Card number"
        placeholder="XXXX XXXX XXXX XXXX"
        mask={look.mask}
        maxLength={19}
        value={card.cardNumber}
        onChangeText={(_shown, cardNumber = '') => onChange({ cardNumber })}
        autoComplete="cc-number"
        adornment={<LagunexSvg icon={look.icon} width={34} height={22} />}
        adornmentPosition="right"
        onSubmitEditing={() => expiry.current?.focus()}
      />
      <View style={styles.row}>
        <TextField
          {...digits}
          forwardedRef={expiry}
          wrapperStyle={third}
          testID="expiry"
          label="Expiration"
          placeholder="MM/YY"
          mask="[00]/[00]"
          maxLength={5}
          value={card.expiry}
          onChange={({ nativeEvent }) => {
            // "08/2031" gives the month 08 and the year 31, and so "08/31". Text like "08/3" does
            // not match, which clears the ref, so that an earlier autofill can't replace what is
            // typed now.
            const [, month, year] = FULL_YEAR.exec(nativeEvent.text) ?? [];
            expiryInFull.current = month && `${month}/${year}`;
          }}
          onChangeText={(shown) => onChange({ expiry: expiryInFull.current ?? shown })}
          autoComplete="cc-exp"
          onSubmitEditing={() => cvc.current?.focus()}
        />
        <TextField
          {...digits}
          forwardedRef={cvc}
          wrapperStyle={third}
          testID="cvc"
          label="CVC"
          placeholder="CVC"
          maxLength={4}
          value={card.cvc}
          onChangeText={(text) => onChange({ cvc: text.replace(/\D/g, '') })}
          autoComplete="cc-csc"
          onSubmitEditing={() => zip.current?.focus()}
        />
        <TextField
          {...every}
          forwardedRef={zip}
          wrapperStyle={third}
          testID="zip"
          label="Postal Code"
          placeholder="Postal"
          maxLength={10}
          value={card.zip}
          onChangeText={(text) => onChange({ zip: text })}
          autoComplete="postal-code"
          autoCapitalize="characters"
          autoCorrect={false}
          onSubmitEditing={onSubmit}
        />
      </View>
    </>
  );
}

type CardLook = { icon: IconName; mask: string };

/**
 * Sixteen digits and three spaces make 19 characters, the maxLength of the field. The Amex mask
 * comes to 18 and fits as well.
 */
const MASK = '[0000] [0000] [0000] [0000]';
/** Grouped as on the card. It has one place more than the card's 15 digits, so that another card can be pasted over. */
const AMEX_MASK = '[0000] [000000] [000000]';

/**
 * The first match wins, but no two patterns overlap, so their order is free. A lone "3" is still
 * an unknown card, and "37" turns it into an Amex.
 */
const LOOKS: [firstDigits: RegExp, look: CardLook][] = [
  [/^4/, { icon: 'Visa', mask: MASK }],
  [/^(5[1-5]|2[2-7])/, { icon: 'MasterCard', mask: MASK }],
  [/^3[47]/, { icon: 'AmericanExpress', mask: AMEX_MASK }],
  [/^(6011|64|65)/, { icon: 'DiscoverCard', mask: MASK }],
  [/^35/, { icon: 'Jcb', mask: MASK }],
];

/** How a card number is drawn while it is typed. */
const findCardLook = (cardNumber: string): CardLook =>
  LOOKS.find(([firstDigits]) => firstDigits.test(cardNumber))?.[1] ?? { icon: 'UnknownCard', mask: MASK };

const styles = StyleSheet.create({
  box: { marginTop: presets[1] },
  input: { fontSize: 16 },
  // Where a label breaks in two, the boxes still stand level.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: presets[2] },
  third: { flex: 1, width: 'auto' },
});
