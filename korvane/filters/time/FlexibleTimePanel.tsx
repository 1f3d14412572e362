import { StyleSheet, View } from 'react-native';
import { getFlexibleTimeWindowTitle } from '../../copy/filters/getFlexibleTimeWindowTitle';
import { timeFilter } from '../../copy/filters/timeFilter';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import type { PanelProps } from '../PanelProps';
import { HoursStepper } from './HoursStepper';
import { TimeWindowItem } from './TimeWindowItem';
import type { TimeFilterLayout, TimeFilterValue } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';
import { WINDOW_OPTIONS } from './timeOptions';

type Props = PanelProps<TimeFilterValue> & { layoutVariant: TimeFilterLayout };

export function FlexibleTimePanel({ value, onChange, layoutVariant, testID }: Props) {
  const { title, sectionGap, windowGap, compactWindows } = TIME_LAYOUTS[layoutVariant];

  return (
    <View style={{ gap: sectionGap }}>
      <View style={styles.hoursSection}>
        <Typography {...title} weight="bold" style={styles.title}>
          {timeFilter.flexible.hoursTitle}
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
          {WINDOW_OPTIONS.map(({ id, label, range, iconName }) => (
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

const styles = StyleSheet.create({
  hoursSection: { gap: presets[1] },
  windowSection: { gap: presets[3] },
  title: { textAlign: 'center' },
  windows: { flexDirection: 'row' },
  window: { flex: 1 },
});
