/*
 * Lets the host switch the days of the week on which the listing is open. The days are read from
 * and written to the shared settings store, so a change stays a draft there until the surrounding
 * screen saves it. The one thing kept locally is the message shown when the host tries to close
 * the last open day.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { Days } from '@/core/enums/availability';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';
import { SettingHeading } from '@/screens/App/host/settings/SettingHeading';
import { useArena } from '@/screens/App/host/settings/useArena';

const LAST_DAY =
  'At least one day of the week must be available. If you wish to pause your listing, visit the “Listing Status” menu instead.';

export function AvailableDays() {
  const arena = useArena();
  // The selectors take just what is needed, so changes to other settings don't render the week
  // again.
  const availableDays = useListingSettingsStore(({ customSettings }) => customSettings.availableDays);
  const setCustomSettings = useListingSettingsStore((settings) => settings.setCustomSettings);
  const [message, setMessage] = useState('');

  // Opens or closes a day. With only Saturday open, pressing Saturday leaves no others, so the
  // message appears and the store keeps Saturday. Pressing Tuesday next clears the message and
  // stores both.
  function toggle(day: Days) {
    const others = availableDays.filter((other) => other !== day);
    // The filter shortens the list only if the day was in it. With an empty list this is false, so
    // the first press opens that day.
    const isOpen = others.length < availableDays.length;
    const isLast = isOpen && others.length === 0;
    setMessage(isLast ? LAST_DAY : '');
    // New days go at the end, so the list is in the order of pressing, not of the week.
    if (!isLast) setCustomSettings('availableDays', isOpen ? others : [...others, day]);
  }

  return (
    <View style={styles.part}>
      <SettingHeading title="Available days" subtitle={`What days of the week is your ${arena} open`} />
      <View style={styles.week}>
        {settingsConstants.days.map(({ day, label }) => {
          const isOpen = availableDays.includes(day);
          return (
            <Touchable
              key={day}
              role="checkbox"
              aria-checked={isOpen}
              aria-label={nameOf(day)}
              onPress={() => toggle(day)}
              style={[styles.day, isOpen && styles.open]}
            >
              <Text weight="bold" color={isOpen ? 'white' : 'primary'}>
                {label}
              </Text>
            </Touchable>
          );
        })}
      </View>
      {!!message && (
        <View role="alert" style={styles.message}>
          <LagunexSvg icon="Error" width={16} height={16} color={colors['red-500']} />
          <Text preset="caption" color="red" style={styles.words}>
            {message}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Turns an enum value such as MONDAY into "Monday", so screen readers get the full name and not
 * the label on the button.
 */
const nameOf = (day: Days) => day.charAt(0) + day.slice(1).toLowerCase();

const styles = StyleSheet.create({
  part: { gap: presets[3] },
  week: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  day: {
    flex: 1,
    maxWidth: 46,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['gray-2'],
  },
  open: { backgroundColor: colors['background-accent'] },
  message: { flexDirection: 'row', gap: presets[2] },
  words: { flex: 1 },
});
