/*
 * Shows two switches, for weekends and for holidays, and warns of a less valuable pass once one is
 * off. It keeps no state: the values come in as props, and a moved switch is reported through the
 * callbacks for the parent to store. Where the passes differ, a note under the label says that
 * moving the switch changes them all.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, Switch } from '@/components';

type Props = {
  weekendEnabled: boolean;
  holidayEnabled: boolean;
  /** Whether only some passes allow these days. */
  weekendsDiffer: boolean;
  holidaysDiffer: boolean;
  enabledForWeekends(isAllowed: boolean): void;
  enabledForHolidays(isAllowed: boolean): void;
};

/** Whether members may book on the days on which others pay the most. */
export function AvailabilityDiscounts({
  weekendEnabled,
  holidayEnabled,
  weekendsDiffer,
  holidaysDiffer,
  enabledForWeekends,
  enabledForHolidays,
}: Props) {
  // Lists what is switched off, for the warning below. With both off it reads "Blocking weekends
  // and holidays", with one off just that one, and an empty list hides the warning.
  const blocked = [!weekendEnabled && 'weekends', !holidayEnabled && 'holidays'].filter(Boolean);

  return (
    <View style={styles.box}>
      <Row
        label="Allow weekend bookings"
        testID="weekendBookingSwitch"
        value={weekendEnabled}
        isMixed={weekendsDiffer}
        onToggle={enabledForWeekends}
      />
      <Row
        label="Allow holiday bookings"
        testID="holidayBookingSwitch"
        value={holidayEnabled}
        isMixed={holidaysDiffer}
        onToggle={enabledForHolidays}
      />
      {blocked.length > 0 && (
        <View style={styles.row}>
          <LagunexSvg icon="OutlinedInfoRed" width={20} height={20} />
          <Text role="status" preset="subheadline" color="red" style={styles.text}>
            {`Blocking ${blocked.join(' and ')} will reduce the value of your Pass.`}
          </Text>
        </View>
      )}
    </View>
  );
}

type RowProps = {
  label: string;
  testID: string;
  value: boolean;
  isMixed: boolean;
  onToggle(isAllowed: boolean): void;
};

/**
 * The visible label is hidden from screen readers, because the switch carries the same words and
 * they would be read out twice. The remaining props, value and callback among them, go straight to
 * the switch.
 */
const Row = ({ label, isMixed, ...rest }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.text}>
      <Text aria-hidden weight="semibold">
        {label}
      </Text>
      {isMixed && (
        <Text preset="subheadline" color="secondary">
          Only some of your Passes allow this. Moving the switch changes them all.
        </Text>
      )}
    </View>
    <Switch {...rest} accessibilityLabel={label} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
