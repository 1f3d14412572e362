/*
 * Renders a masked number field beside a country selector and writes the auth store's phoneNumber.
 * A change strips leading zeros, keeps the digits locally and stores them if they validate for the
 * region, '' otherwise. While rendering, the local digits are checked against the store, which
 * wins when the two disagree.
 */
import { presets } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMaxDigits, TextField, type TextFieldProps } from '@/components';
import { FieldError } from '@/components/form/FieldError';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { Localization } from '@/core/localization/Localization';
import { PhoneCodes } from '@/core/localization/regionTables';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/session/authStore';
import { putKeyboardAway } from './putKeyboardAway';

type Props = Pick<TextFieldProps, 'onFocus' | 'onSubmitEditing'> & {
  countryCode: string;
  selector: ReactNode;
};

/** Keeps a number that is still being typed to itself: the flow's store only ever holds a valid one. */
export function PhoneNumberField({ countryCode, selector, ...rest }: Props) {
  const stored = useAuthStore((state) => state.phoneNumber);
  const [typed, setTyped] = useState('');
  const { isInSheet } = useEnclosingSheet();
  const isInFront = useIsScreenFocused();

  const region = Localization().getValuesFromRegion(PhoneCodes[countryCode]?.region);
  const toStored = (digits: string) =>
    Localization().validatePhoneNumber(digits, region.countryCode) ? digits : '';

  // Whoever else changes the stored number, the field must not show one and send another.
  const shown = toStored(typed) === stored ? typed : (stored ?? '');
  // Repeats the render before the children are drawn and stops after one round, because typed then
  // equals shown. A cleared store empties a valid typed number, while unfinished digits stay,
  // since they too count as ''.
  if (shown !== typed) setTyped(shown);

  const isFull = (digits: string) => digits.length === getMaxDigits(region.phoneFormatter);
  // Turns true only at full length, so nobody sees an error halfway through a number.
  const isWrong = isFull(shown) && !stored;

  // 0491570156 arrives as the unmasked text and becomes 491570156; a lone 0 becomes '', which
  // leaves the field empty.
  const handleChange = (_masked: string, unmasked = '') => {
    // Australians write "0491 570 156" at home, and after "+61" the number begins with its 4.
    const digits = unmasked.replace(/^0+/, '');
    setTyped(digits);
    // Written in the same handler as typed, so the next render finds the two in agreement.
    useAuthStore.getState().setPhoneNumber(toStored(digits));
    if (isFull(digits)) putKeyboardAway();
  };

  return (
    <>
      <View style={styles.row}>
        {selector}
        <TextField
          preset="filledSoft"
          accessibilityLabel="Mobile number"
          placeholder="Mobile number"
          mask={region.phoneFormatter}
          value={shown}
          aria-invalid={isWrong}
          onChangeText={handleChange}
          autoFocus={isInFront}
          keyboardType="number-pad"
          returnKeyType="done"
          returnKeyLabel="Next"
          isBottomSheet={isInSheet}
          wrapperStyle={styles.field}
          {...rest}
        />
      </View>
      {isWrong && <FieldError weight="bold" message="Please enter a valid mobile number." />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2] },
  field: { flex: 1 },
});
