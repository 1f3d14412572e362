import { colors, presets, radius, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GuestPassState } from '@/core/enums/passes';
import { membershipStatusMap } from './membershipStatusMap';

type Props = {
  status?: GuestPassState | null;
  /** The host no longer sells this pass. */
  membershipDiscontinued?: boolean;
  /**
   * For the host: the badge stands in line, and only for a state that is news to them. Otherwise it lies in its card's
   * lower right corner.
   */
  isManage?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A small badge with the state of a guest's pass. */
export function MembershipStatusCard({
  status,
  membershipDiscontinued = false,
  isManage = false,
  style,
}: Props) {
  const entry = status ? membershipStatusMap[status] : undefined;
  if (!entry) return null;

  const label = membershipDiscontinued ? 'DISCONTINUED' : isManage ? entry.manageText : entry.text;
  if (!label) return null;

  return (
    <View
      style={[
        styles.badge,
        isManage ? styles.inLine : styles.corner,
        { backgroundColor: membershipDiscontinued ? colors['dark-gray'] : entry.color },
        style,
      ]}
    >
      <Text preset="caption" weight="bold" color="white" maxFontSizeMultiplier={1.4}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: presets[2], paddingVertical: presets[1], borderRadius: radius.sm },
  inLine: { alignSelf: 'flex-start' },
  corner: { position: 'absolute', right: presets[2], bottom: presets[2] },
});
