/*
 * Lets the host set the earliest and latest bookable hour with a slider. The settings store keeps
 * the hours as time strings while the slider works with numbers, so values are converted on the
 * way in and out. Changes stay drafts in the store until the screen saves them.
 */
import { presets, type SliderRange } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { TIC_OPTIONS, TIME_BOUNDARIES } from '@/core/constants';
import { HourSlider } from '@/domain/listing-availability/HourSlider';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { formatHourToTimeString, readServerHours } from '@/domain/listing-availability/serverHours';
import { haptics } from '@/platform/haptics';
import { SettingHeading } from '@/screens/App/host/settings/SettingHeading';

export function SpaceHours() {
  const from = useListingSettingsStore(({ customSettings }) => customSettings.availableFrom);
  const to = useListingSettingsStore(({ customSettings }) => customSettings.availableTo);
  const setCustomSettings = useListingSettingsStore((settings) => settings.setCustomSettings);
  const hours = readServerHours(from, to);

  // Gives a light tap of feedback, then writes both ends, whichever one moved. The slider has no
  // copy here: it follows the store through hours.
  function move([start, end]: SliderRange) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    setCustomSettings('availableFrom', formatHourToTimeString(start));
    setCustomSettings('availableTo', formatHourToTimeString(end));
  }

  return (
    <View style={styles.part}>
      <SettingHeading
        title="Space hours"
        subtitle="What is the earliest and latest time you'll accept bookings"
      />
      <HourSlider
        timeRange={hours}
        handleTimeRange={move}
        min={TIME_BOUNDARIES.min}
        max={TIME_BOUNDARIES.max}
      />
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: presets[3] } });
