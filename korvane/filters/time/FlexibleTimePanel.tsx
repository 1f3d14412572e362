/*
 * Asks for a booking length in hours and, optionally, a part of the day. The panel holds no state:
 * both sections read the current record and report only the field that changed, which the parent
 * merges. The stepper moves the hours one at a time within fixed limits, while the window cards
 * act as checkboxes of which one at most is selected. Spacing, text sizes and button sizes all
 * come from the layout table, so the two sections change together with the variant.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../controls/IconButton';
import { getFlexibleTimeWindowTitle } from '../../copy/filters/getFlexibleTimeWindowTitle';
import { timeFilter } from '../../copy/filters/timeFilter';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { PanelProps } from '../ModePanels';
import { TimeWindowItem } from './TimeWindowItem';
import type { TimeFilterLayout, TimeFilterValue } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';

const { windows } = timeFilter.flexible;
/**
 * The id is what gets stored as the time window, and it also ends the card's test ID, so renaming
 * one changes saved values as well as labels. Label and range come from the copy.
 */
const WINDOWS = [
  { id: 'morning', iconName: 'cloud-sun', ...windows.morning },
  { id: 'afternoon', iconName: 'sun3', ...windows.afternoon },
  { id: 'evening', iconName: 'sun-horizon', ...windows.evening },
] as const;

type Props = PanelProps<TimeFilterValue> & { layoutVariant: TimeFilterLayout; hoursTitle: string };

/**
 * Selecting a card replaces the earlier window, since there is a single field for all three.
 * Pressing the selected card reports null, which means no window is chosen.
 */
export function FlexibleTimePanel({ value, onChange, layoutVariant, hoursTitle, testID }: Props) {
  const { title, sectionGap, windowGap, compactWindows } = TIME_LAYOUTS[layoutVariant];

  return (
    <View style={{ gap: sectionGap }}>
      <View style={styles.hoursSection}>
        <Typography {...title} weight="bold" style={styles.title}>
          {hoursTitle}
        </Typography>
        <HoursStepper
          hours={value.hours}
          onChange={(hours) => onChange({ hours })}
          layoutVariant={layoutVariant}
          testID={testID && `${testID}-hours`}
        />
      </View>
      <View style={styles.windowSection}>
        <Typography {...title} weight="bold" style={styles.title}>
          {getFlexibleTimeWindowTitle(layoutVariant, value.timeWindow)}
        </Typography>
        <View style={[styles.windows, { gap: windowGap }]}>
          {WINDOWS.map(({ id, label, range, iconName }) => (
            <TimeWindowItem
              key={id}
              label={label}
              sublabel={range}
              iconName={iconName}
              selected={id === value.timeWindow}
              onChange={(selected) => onChange({ timeWindow: selected ? id : null })}
              compact={compactWindows}
              style={styles.window}
              testID={testID && `${testID}-window-${id}`}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The limits both disable the buttons and clamp what they report.
 */
const MIN_HOURS = 1;
const MAX_HOURS = 12;

type HoursStepperProps = {
  hours: number;
  onChange(hours: number): void;
  layoutVariant: TimeFilterLayout;
  testID?: string;
};

/**
 * At 1 hour the minus button is disabled and at 12 the plus button is. The comparisons also cover
 * a value from outside the range: at 15 hours plus is disabled, and minus still leads back down
 * through 14.
 */
function HoursStepper({ hours, onChange, layoutVariant, testID }: HoursStepperProps) {
  const layout = TIME_LAYOUTS[layoutVariant];
  // A disabled button also takes the quieter variant. The const assertion keeps the variant as
  // literal names instead of a plain string, which the button's props can be checked against.
  const getButtonProps = (disabled: boolean) =>
    ({
      disabled,
      variant: disabled ? 'tertiary' : 'secondary',
      size: layout.stepperButton,
      shadow: true,
    }) as const;

  // The number is a polite live region, so a screen reader can announce the new value while focus
  // stays on the button that was pressed.
  return (
    <View style={styles.stepper}>
      <IconButton
        {...getButtonProps(hours <= MIN_HOURS)}
        icon="minus"
        accessibilityLabel="Fewer hours"
        onPress={() => onChange(Math.max(MIN_HOURS, hours - 1))}
        style={hours <= MIN_HOURS && styles.spentMinus}
        testID={testID && `${testID}-decrement`}
      />
      <Typography {...layout.hours} variant="title" weight="bold" aria-live="polite" style={styles.hours}>
        {hours}
      </Typography>
      <IconButton
        {...getButtonProps(hours >= MAX_HOURS)}
        icon="plus"
        accessibilityLabel="More hours"
        onPress={() => onChange(Math.min(MAX_HOURS, hours + 1))}
        style={styles.plus}
        testID={testID && `${testID}-increment`}
      />
    </View>
  );
}

/**
 * The hours have a minimum width so that the buttons stay put when the number goes from 9 to 10.
 * The windows take equal shares of their row, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  hoursSection: { gap: presets[1] },
  windowSection: { gap: presets[3] },
  title: { textAlign: 'center' },
  windows: { flexDirection: 'row' },
  window: { flex: 1 },
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: presets[2] },
  hours: { minWidth: 100, textAlign: 'center' },
  spentMinus: { opacity: 0.3 },
  plus: { backgroundColor: colors.white },
});
