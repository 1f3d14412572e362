/*
 * Renders one notification channel as a pressable checkbox row, with its consent note below where
 * there is one. The row keeps no state: the parent passes the value in and gets each press back.
 * While the value is undefined, a skeleton stands in for the checkbox and the row is announced as
 * busy.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox, LagunexSvg, SkeletonLoader } from '@/components';
import type { ChannelRowData } from './channelRows';

type Props = {
  row: ChannelRowData;
  /** Absent until it is known. */
  isOn?: boolean;
  /**
   * Also fires while `isOn` is undefined, because the row is not disabled then. The parent has to
   * ignore presses that come too early.
   */
  onPress(): void;
};

export function ChannelRow({ row: { label, icon, note }, isOn, onPress }: Props) {
  return (
    <View>
      <Touchable
        role="checkbox"
        aria-label={label}
        aria-checked={isOn}
        aria-busy={isOn === undefined}
        pressedOpacity={0.6}
        onPress={onPress}
        style={styles.row}
      >
        <View style={styles.tile}>
          <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
        </View>
        <Text preset="headline" style={styles.label}>
          {label}
        </Text>
        {isOn === undefined ? <SkeletonLoader style={[styles.mark, styles.awaited]} /> : renderCheckBox(isOn)}
      </Touchable>
      {!!note && (
        <Text preset="subheadline" color="secondary" style={styles.note}>
          {note}
        </Text>
      )}
    </View>
  );
}

const renderCheckBox = (isOn: boolean) => (
  <Checkbox
    selected={isOn}
    selectedColor={colors['accent-500']}
    overrideStyle={[styles.mark, !isOn && styles.ring]}
  />
);

/**
 * `mark` sizes both the checkbox and the skeleton, so the row does not shift when the value
 * arrives. The radius of 11 is half of 22, which makes the skeleton a circle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginHorizontal: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
  },
  tile: { padding: 10, borderRadius: radius.md, backgroundColor: colors['accent-100'] },
  label: { flex: 1 },
  mark: { width: 22, height: 22 },
  awaited: { borderRadius: 11 },
  ring: { borderWidth: 1.5, borderColor: colors['control-off'] },
  note: { marginTop: -presets[1], marginBottom: presets[3], marginHorizontal: presets[4] },
});
