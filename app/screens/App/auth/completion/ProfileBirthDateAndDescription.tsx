/*
 * Edits the birthday and the bio straight in the auth store: each change goes out through
 * `typeProfile` and comes back through the selectors, so no draft is kept here. Only the picker's
 * open state is local. The region's minimum age feeds both the rule in the hint and the last day
 * that the picker offers.
 */
import { parseISO, startOfToday, subYears } from 'date-fns';
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { DatePickerModal, TextArea } from '@/components';
import { toDayText } from '@/components/utils/time/serverTimes';
import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';
import { useAuthStore } from '@/core/session/authStore';
import { ChoiceBox } from './ChoiceBox';
import { FormSection } from './FormSection';

/**
 * Used for the input's limit and for the counter, so that the two agree: "Swims" shows 5/2000.
 */
const MAX_DESCRIPTION = 2000;

export function ProfileBirthDateAndDescription() {
  const birthday = useAuthStore((state) => state.profileDetails?.date_birthday);
  const description = useAuthStore((state) => state.profileDetails?.description ?? '');
  const hasContinuation = useAuthStore((state) => !!state.afterInAppPrompt);
  const typeProfile = useAuthStore((state) => state.typeProfile);
  const minAge = useLocaleStore(({ region }) => Localization(region).getValuesFromRegion().minAge);
  const [isPicking, setIsPicking] = useState(false);

  // Counted from midnight, so a person whose birthday is today is just old enough. With a minimum
  // of 18 on 15 June 2027, the last day is 15 June 2009.
  const latestBirthday = subYears(startOfToday(), minAge);
  const ageRule = `You must be ${minAge} or older to book or list on Lagunex.`;

  const openPicker = () => {
    Keyboard.dismiss();
    setIsPicking(true);
  };

  // The picker starts at `latestBirthday` when none is stored, so confirming without a choice
  // stores that day. Cancelling leaves the store as it was.
  const storeBirthday = (date: Date) => {
    // Stored as a plain day such as 2009-06-15. `parseISO` reads that as local midnight, where
    // `new Date` would take it as UTC and could land on the day before.
    typeProfile({ date_birthday: toDayText(date) });
    setIsPicking(false);
  };

  return (
    <FormSection
      title="Add birthday and bio"
      hint={hasContinuation ? ageRule : `${ageRule} Birthdates must be accurate and may be verified.`}
    >
      <ChoiceBox label="Birthdate" placeholder="Birthdate" value={birthday} onPress={openPicker} />
      <View>
        <TextArea
          preset="filledSoft"
          testID="bio"
          label="Bio"
          hideLabel
          placeholder="Briefly describe yourself! A little background leads to more accepted bookings."
          maxLength={MAX_DESCRIPTION}
          value={description}
          onChangeText={(text) => typeProfile({ description: text })}
          style={styles.field}
          inputStyle={styles.input}
        />
        <Text preset="caption" color="tertiary" style={styles.counter}>
          {description.length}/{MAX_DESCRIPTION}
        </Text>
      </View>
      <DatePickerModal
        open={isPicking}
        title="Birthdate"
        date={birthday ? parseISO(birthday) : latestBirthday}
        maximumDate={latestBirthday}
        onConfirm={storeBirthday}
        onCancel={() => setIsPicking(false)}
      />
    </FormSection>
  );
}

/**
 * The input's bottom margin keeps the text clear of the counter, and `pointerEvents: 'none'` lets
 * a tap on the counter reach the field.
 */
const styles = StyleSheet.create({
  // The counter lies inside the field, so that the focus ring goes round both.
  field: { paddingHorizontal: presets[3], paddingVertical: 0 },
  // Margins, because in a browser the preset's `paddingVertical` wins over a padding for one side.
  input: { height: 72, marginTop: presets[3], marginBottom: presets[4] + presets[1] },
  counter: { position: 'absolute', right: presets[3], bottom: presets[2], pointerEvents: 'none' },
});
