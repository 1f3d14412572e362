/*
 * Collects a country code and a mobile number for the auth store, with the SMS terms and a sheet
 * of countries below. Typed digits lose their domestic prefix and are stored once they validate,
 * or as '' until then; the field derives what it shows from the typed and the stored value.
 * Choosing a country closes the sheet, sets the code and empties the number. Submitting reads the
 * store at that moment, so the caller gets the current number, possibly an empty one.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  getMaxDigits,
  InlineLink,
  LagunexSvg,
  type SheetHandle,
  TextField,
  type TextFieldProps,
  useSnapPoints,
} from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { config } from '@/core/config';
import { Localization } from '@/core/localization/Localization';
import { PhoneCodes } from '@/core/localization/regionTables';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useAuthStore } from '@/core/session/authStore';
import { putKeyboardAway } from './putKeyboardAway';

type PhoneInputProps = {
  /** Called by the keyboard's done key, also while the number is not valid. */
  onSubmit(number: { countryCode: string; phoneNumber?: string }): void;
  /** Runs before a legal page opens: the place to close a sheet. */
  onCloseModal?(): void;
};

/** Writes `countryCode` and `phoneNumber` of the flow's store. */
export function PhoneInput({ onSubmit, onCloseModal }: PhoneInputProps) {
  const countryCode = useAuthStore((state) => state.countryCode);
  const countrySheet = useRef<SheetHandle>(null);
  const isFocused = useIsScreenFocused();

  // The sheet can be open while the number is being sent, and must not change it below the next step.
  useEffect(() => {
    if (!isFocused) countrySheet.current?.close();
  }, [isFocused]);

  // The keyboard goes first, as it could otherwise cover the sheet.
  const openCountries = () => {
    Keyboard.dismiss();
    countrySheet.current?.present();
  };

  // The old number was validated for the old country, so it is emptied with the change. Unfinished
  // digits are not in the store; they go when the field, keyed by the country code, is mounted
  // anew.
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

type PhoneNumberFieldProps = Pick<TextFieldProps, 'onFocus' | 'onSubmitEditing'> & {
  countryCode: string;
  selector: ReactNode;
};

/** Keeps a number that is still being typed to itself: the flow's store only ever holds a valid one. */
function PhoneNumberField({ countryCode, selector, ...rest }: PhoneNumberFieldProps) {
  // Can be undefined, which the field shows as an empty number.
  const stored = useAuthStore((state) => state.phoneNumber);
  const [typed, setTyped] = useState('');
  const { isInSheet } = useEnclosingSheet();
  const isInFront = useIsScreenFocused();

  const region = Localization().getValuesFromRegion(PhoneCodes[countryCode]?.region);
  // Used both for writing to the store and for comparing with it, so the two cannot disagree about
  // what counts as valid.
  const toStored = (digits: string) =>
    Localization().validatePhoneNumber(digits, region.countryCode) ? digits : '';

  // Other steps change the stored number, too. What the field shows has to be what is sent.
  const shown = toStored(typed) === stored ? typed : (stored ?? '');
  // Setting state while rendering makes React render again before the children, and it ends there
  // because typed then equals shown. With 415 typed and '' stored, toStored gives '' too, so the
  // digits stay; if another step then stores a whole number, that one replaces them.
  if (shown !== typed) setTyped(shown);

  // Length alone, measured against the region's mask: a full number can still be invalid.
  const isFull = (digits: string) => digits.length === getMaxDigits(region.phoneFormatter);
  // No error while digits are missing. It appears once the mask is full and nothing could be
  // stored.
  const isWrong = isFull(shown) && !stored;

  // After +61, 0491570156 becomes 491570156, and a lone 0 becomes '', so the field stays empty.
  // With +1 and 2135550101 shown, deleting the 2 sends 135550101. That is the tail of what was
  // shown, so its 1 is kept; stripping it would take a second digit the person did not touch.
  const handleChange = (_masked: string, unmasked = '') => {
    // At home, Australians write "0491 570 156" and Americans "1 213 555 0101". After "+61" and "+1", the numbers begin
    // with their 4 and 2.
    const begun = unmasked.replace(countryCode === '1' ? /^1+/ : /^0+/, '');
    // Whoever corrects the first digit takes it away before typing another.
    const digits = shown.endsWith(unmasked) ? unmasked : begun;
    // The two writes belong together. If only typed changed from a valid number to an unfinished
    // one, the next render would put the stored number back.
    setTyped(digits);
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

/** The small print under a phone number. Its pages are those of the US site in every region. */
function SmsTerms({ onLeave }: { onLeave?(): void }) {
  // Returns an element for use within the sentence. The page name follows WEB_URL_US directly, so
  // any separator has to be in the config value.
  const link = (words: string, page: string) => {
    const open = () => {
      onLeave?.();
      RootNavigation.navigate('WebViewComponent', { url: `${config.WEB_URL_US}${page}` });
    };
    return (
      <InlineLink preset="caption" onPress={open}>
        {words}
      </InlineLink>
    );
  };

  return (
    <View style={styles.terms}>
      <Text preset="caption" color="secondary" style={styles.termsText}>
        Message and data rates may apply. Message frequency varies. Reply HELP for help or STOP to cancel.
        Review Lagunex's {link('Terms of Service', 'smstermsandconditions')} &{' '}
        {link('Privacy Policy', 'privacy')}.
      </Text>
    </View>
  );
}

/**
 * Serves as both the visible heading and the accessibility label.
 */
const SHEET_TITLE = 'Select country code';

type CountryCodeBottomSheetProps = {
  ref: Ref<SheetHandle>;
  selected: string;
  onSelect(code: string): void;
  onClose?(): void;
};

/**
 * Reports a tap through onSelect and does not close itself then; the parent closes it through the
 * ref.
 */
function CountryCodeBottomSheet({ ref, selected, onSelect, onClose }: CountryCodeBottomSheetProps) {
  const snapPoints = useSnapPoints(30, 240);
  // Keeps the keys made of digits, since a key is printed after the plus sign and handed on as the
  // country code. JavaScript lists such integer keys in ascending order, so 1 comes before 61
  // whatever the order in the table.
  const countries = Object.entries(PhoneCodes).filter(([code]) => /^\d+$/.test(code));

  return (
    <BottomSheet
      isModal
      forwardRef={ref}
      snapPoints={snapPoints}
      enablePanDownToClose
      backdropBehavior="close"
      accessibilityLabel={SHEET_TITLE}
      onClose={onClose}
    >
      <BottomSheetScrollView>
        <Text role="heading" preset="title-4" style={styles.sheetTitle}>
          {SHEET_TITLE}
        </Text>
        {countries.map(([code, { countryName }], index) => (
          <View key={code} style={index > 0 && styles.divided}>
            <Touchable
              aria-current={code === selected}
              accessibilityState={{ selected: code === selected }}
              onPress={() => onSelect(code)}
              style={[styles.country, code === selected && styles.selected]}
            >
              <Text weight={code === selected ? 'bold' : 'regular'} style={styles.countryName}>
                {countryName} (+{code})
              </Text>
              {code === selected && (
                <LagunexSvg icon="CheckBold" width={18} height={18} color={colors['accent-500']} />
              )}
            </Touchable>
          </View>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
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
  row: { flexDirection: 'row', gap: presets[2] },
  field: { flex: 1 },
  terms: {
    paddingVertical: 12,
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: colors['accent-50'],
  },
  termsText: { lineHeight: 18 },
  sheetTitle: { marginTop: presets[4], marginBottom: presets[2], marginHorizontal: presets[4] },
  country: { minHeight: 54, flexDirection: 'row', alignItems: 'center', paddingHorizontal: presets[4] },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-tertiary'] },
  selected: { backgroundColor: colors['gray-3'] },
  countryName: { flex: 1 },
});
