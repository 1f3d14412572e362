import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { getMaxDigits, TextField, type TextFieldProps } from '@/components';
import { useEnclosingSheet } from '@/components/layout/useEnclosingSheet';
import { Localization } from '@/core/localization/Localization';
import { PhoneCodes } from '@/core/localization/regionTables';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/stores/authStore';

type Props = Pick<TextFieldProps, 'onFocus' | 'onSubmitEditing'> & { countryCode: string };

/** Keeps a number that is still being typed to itself: the flow's store only ever holds a valid one. */
export function PhoneNumberField({ countryCode, ...rest }: Props) {
  const stored = useAuthStore((state) => state.phoneNumber);
  const [typed, setTyped] = useState('');
  const { isInSheet } = useEnclosingSheet();
  const isInFront = useIsScreenFocused();

  const region = Localization().getValuesFromRegion(PhoneCodes[countryCode]?.region);
  const toStored = (digits: string) =>
    Localization().validatePhoneNumber(digits, region.countryCode) ? digits : '';

  // Whoever else changes the stored number, the field must not show one and send another.
  const shown = toStored(typed) === stored ? typed : (stored ?? '');
  if (shown !== typed) setTyped(shown);

  const handleChange = (_masked: string, digits = '') => {
    setTyped(digits);
    useAuthStore.getState().setPhoneNumber(toStored(digits));
    if (digits.length === getMaxDigits(region.phoneFormatter)) Keyboard.dismiss();
  };

  return (
    <TextField
      preset="filledSoft"
      accessibilityLabel="Mobile number"
      placeholder="Mobile number"
      mask={region.phoneFormatter}
      value={shown}
      onChangeText={handleChange}
      autoFocus={isInFront}
      keyboardType="number-pad"
      returnKeyType="done"
      returnKeyLabel="Next"
      isBottomSheet={isInSheet}
      wrapperStyle={styles.field}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
