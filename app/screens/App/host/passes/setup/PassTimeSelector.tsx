/*
 * Shows the least number of hours a pass must cover above a slider for its span. The range stays
 * with the caller: each move goes out through `setSelectedTime` and comes back as `selectedTime`.
 * Too short a range only turns the line red.
 */
import { presets, type SliderRange, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { HourSlider } from '@/domain/listing-availability/HourSlider';
import type { PassDefaults } from '@/domain/passes/host/passesDefaults';

type Props = { config: PassDefaults; selectedTime: SliderRange; setSelectedTime(range: SliderRange): void };

/** The part of the day in which a pass holds. */
export function PassTimeSelector({ config, selectedTime, setSelectedTime }: Props) {
  const [from, to] = selectedTime;
  // Exactly the minimum is enough: with 4 hours asked, 8 to 11.5 is too short and 8 to 12 is not.
  const isTooShort = to - from < config.minSelectedAvailableHours;

  return (
    <View style={styles.selector}>
      <Text preset="subheadline" color={isTooShort ? 'red' : 'secondary'}>
        Pick a minimum of {config.minSelectedAvailableHours} hours
      </Text>
      <HourSlider
        min={config.minAvailableTime}
        max={config.maxAvailableTime}
        timeRange={selectedTime}
        handleTimeRange={setSelectedTime}
      />
    </View>
  );
}

const styles = StyleSheet.create({ selector: { gap: presets[2] } });
