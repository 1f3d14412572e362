import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';

const ICON_SIZE = moderateScale(16);

type Props = {
  /** What the pass pays for of the changed booking. */
  newHours: number;
  /** What the guest's pass has left after the change. */
  hoursLeft: number;
};

/** Tells a host what a change takes from the guest's pass. */
export const HostMembershipRemainingHours = ({ newHours, hoursLeft }: Props) => (
  <View accessible style={styles.box}>
    <LagunexSvg icon="PassesColored" width={ICON_SIZE} height={ICON_SIZE} />
    <Text preset="caption" weight="semibold" style={styles.words}>
      This will use {pluralize('hour', newHours, true)}
    </Text>
    <Text preset="caption" color="blue" style={styles.rest}>
      {hoursLeft > 0 ? `They'll have ${pluralize('hour', hoursLeft, true)} left` : "They'll run out of hours"}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1 },
  rest: { flexShrink: 1, textAlign: 'right' },
});
