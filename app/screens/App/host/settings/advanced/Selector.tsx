/*
 * Shows one booking rule as a field and opens a wheel to change it. The stored value is looked up
 * among the options to find both the field's text and the wheel's selected row. A choice goes back
 * into the draft under the same key, which renders the field anew; saving the draft is left to the
 * screen around it.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { PickerSheet } from '@/components/picker/PickerSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import type { SettingOption } from '@/domain/listing-availability/settingsConstants';
import { SettingHeading } from '@/screens/App/host/settings/SettingHeading';

/** Describes a stored value that isn't among the options. It stays until the host picks another. */
const describeStored = {
  // The third argument puts the number before the word: 1 gives "1 hour" and 2 gives "2 hours".
  advanceBookingNotice: (hours: number) => `I need ${pluralize('hour', hours, true)} before a booking`,
  futureBookingLimit: (days: number) => `Up to ${pluralize('day', days, true)} in advance`,
  bookingBufferTime: (minutes: number) => `I need ${pluralize('minute', minutes, true)} of buffer time`,
  minBookingLength: (hours: number) => pluralize('hour', hours, true),
};

type Props = {
  /**
   * The same key selects the stored value and its description, so a setting can be used here only
   * once it has an entry above.
   */
  selectorKey: keyof typeof describeStored;
  options: SettingOption[];
  title: string;
  subtitle: string;
  extraComponent?: ReactNode;
};

/** A setting whose value the host picks on a wheel. */
export function Selector({ selectorKey, options, title, subtitle, extraComponent }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const value = useListingSettingsStore((state) => state.customSettings[selectorKey]);
  const setCustomSettings = useListingSettingsStore((state) => state.setCustomSettings);
  // Gives -1 when no option has exactly this value. The wheel then gets undefined, since -1 is not
  // a row.
  const index = options.findIndex((option) => option.value === value);
  const text = options[index]?.text ?? (value === null ? 'Choose' : describeStored[selectorKey](value));

  return (
    <View style={styles.setting}>
      <SettingHeading title={title} subtitle={subtitle} />
      <Touchable
        aria-label={`${title}, ${text}`}
        aria-haspopup="dialog"
        onPress={() => sheet.current?.present()}
        style={styles.field}
      >
        <Text weight="medium" style={styles.text}>
          {text}
        </Text>
        <StrokeGlyphIcon name="chevron-down" size={18} color={colors['icon-secondary']} />
      </Touchable>
      {extraComponent}
      <PickerSheet
        forwardRef={sheet}
        accessibilityLabel={title}
        asWritten
        data={options.map((option) => option.text)}
        selectedIndex={index < 0 ? undefined : index}
        selectedCallback={(_text, chosen) => {
          // The wheel reports a row number, which may point to no option, as in an empty list; the
          // draft is then left alone.
          const option = options[chosen];
          if (option) setCustomSettings(selectorKey, option.value);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  setting: { gap: presets[3] },
  field: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  text: { flex: 1 },
});
