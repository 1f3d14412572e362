import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle } from '@/components';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/session/authStore';
import { CountryCodeBottomSheet } from './CountryCodeBottomSheet';
import { PhoneNumberField } from './PhoneNumberField';
import { SmsTerms } from './SmsTerms';

type PhoneInputProps = {
  /** The keyboard's done key, also while the number is not valid. */
  onSubmit(number: { countryCode: string; phoneNumber?: string }): void;
  /** Runs before a legal page opens: the place to close a sheet. */
  onCloseModal?(): void;
};

/** Writes `countryCode` and `phoneNumber` of the flow's store. */
export function PhoneInput({ onSubmit, onCloseModal }: PhoneInputProps) {
  const countryCode = useAuthStore((state) => state.countryCode);
  const countrySheet = useRef<SheetHandle>(null);
  const isFocused = useIsScreenFocused();

  // It can be opened while the number is on its way, and would change it beneath the next step.
  useEffect(() => {
    if (!isFocused) countrySheet.current?.close();
  }, [isFocused]);

  const openCountries = () => {
    Keyboard.dismiss();
    countrySheet.current?.present();
  };

  const chooseCountry = (code: string) => {
    const { setCountryCode, setPhoneNumber } = useAuthStore.getState();
    countrySheet.current?.close();
    setCountryCode(code);
    setPhoneNumber('');
  };

  return (
    <View style={styles.column}>
      <PhoneNumberField
        key={countryCode}
        countryCode={countryCode}
        selector={
          <Touchable
            aria-label={`Country code +${countryCode}`}
            onPress={openCountries}
            style={styles.selector}
          >
            <Text weight="bold">+{countryCode}</Text>
            <LagunexSvg icon="ChevronDown" width={14} height={14} color={colors['text-secondary']} />
          </Touchable>
        }
        onFocus={() => countrySheet.current?.close()}
        onSubmitEditing={() => onSubmit({ countryCode, phoneNumber: useAuthStore.getState().phoneNumber })}
      />
      <SmsTerms onLeave={onCloseModal} />
      <CountryCodeBottomSheet ref={countrySheet} selected={countryCode} onSelect={chooseCountry} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: colors['gray-3'],
  },
});
