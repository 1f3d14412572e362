/*
 * Lets someone change a number of hours with a minus and a plus button on either side of it. The
 * number belongs to the parent: a press reports the next value, and the display moves only when
 * that value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../controls/IconButton';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { TimeFilterLayout } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';

/**
 * Both ends are included: 1 and 12 can be reached but not passed.
 */
const MIN_HOURS = 1;
const MAX_HOURS = 12;

type Props = {
  hours: number;
  onChange(hours: number): void;
  layoutVariant: TimeFilterLayout;
  testID?: string;
};

/**
 * From 11, plus reports 12, and the next render disables it. The clamp in each handler keeps the
 * report within the limit the button moves towards.
 */
export function HoursStepper({ hours, onChange, layoutVariant, testID }: Props) {
  const layout = TIME_LAYOUTS[layoutVariant];
  // Ties the look to the disabled state, so the two cannot drift apart between the buttons.
  const getButtonProps = (disabled: boolean) =>
    ({
      disabled,
      variant: disabled ? 'tertiary' : 'secondary',
      size: layout.stepperButton,
      shadow: true,
    }) as const;

  return (
    <View style={styles.row}>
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
 * The minimum width stops the buttons shifting between one and two digits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: presets[2] },
  hours: { minWidth: 100, textAlign: 'center' },
  spentMinus: { opacity: 0.3 },
  plus: { backgroundColor: colors.white },
});
