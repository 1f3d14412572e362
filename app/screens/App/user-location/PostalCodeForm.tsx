/*
 * Shows a postal code field beside a send button, both leading to one submit handler. The handler
 * checks the typed text, has it looked up, starts storing the place found and then calls
 * `onFound`, which leaves the next move to the parent. Blank or unknown codes end in an alert and
 * keep the form as it is.
 */
import { colors, IconButton, presets, radius, TextInput } from 'korvane';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { storePostalCode } from '@/domain/user-location/storePostalCode';
import { validateZipCode } from '@/domain/user-location/validateZipCode';
import { systemAlert } from '@/platform/systemAlert';

/** Makes the place of a typed postal code that of Home. */
export function PostalCodeForm({ onFound }: { onFound(): void }) {
  // A ref, since nothing drawn depends on the text: typing causes no render, and submit still
  // reads the latest value.
  const text = useRef('');

  const [submit, isChecking] = useSubmit(async (isInFront) => {
    if (!text.current.trim()) return systemAlert.show('Please enter a postal code');
    Keyboard.dismiss();
    const { isValid, location } = await validateZipCode(text.current);
    // The guest may have moved on during the lookup. The answer is then dropped, with no alert and
    // nothing stored.
    if (!isInFront()) return;
    if (!isValid || !location) {
      return systemAlert.show(
        'Postal code entered is not valid',
        'Check it and your connection, then try again.',
      );
    }
    // Not awaited, so `onFound` runs without waiting for the store to finish.
    void storePostalCode(location, 'USER_INPUT');
    onFound();
  });

  // Canadian codes mix letters and digits, as in A1B 2C3, which a number pad can't type.
  const hasLetters = Localization().getRegion() === Region.CA;
  return (
    <View style={styles.row}>
      <TextInput
        accessibilityLabel="Postal code"
        placeholder="Postal code"
        keyboardType={hasLetters ? 'default' : 'number-pad'}
        autoCapitalize="characters"
        autoComplete="postal-code"
        textContentType="postalCode"
        autoCorrect={false}
        returnKeyType="done"
        submitBehavior="submit"
        onChangeText={(typed) => {
          text.current = typed;
        }}
        onSubmitEditing={submit}
        containerStyle={styles.field}
      />
      <IconButton
        icon="caret-right"
        size="lg"
        iconColor="white"
        accessibilityLabel="Find spaces"
        disabled={isChecking}
        onPress={submit}
        style={styles.send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  field: { flex: 1, height: 52, borderRadius: radius.full, paddingHorizontal: presets[4] },
  send: { backgroundColor: colors['background-accent'] },
});
