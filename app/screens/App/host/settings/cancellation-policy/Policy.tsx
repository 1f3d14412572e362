/*
 * Draws one cancellation policy as a radio button with its title, description and check mark. It
 * keeps no state: the parent says whether it is selected, and a press hands the policy back
 * through handlePress. A recommended policy also gets a badge and a tip about earnings.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';
import { Lightbulb } from '@/screens/App/host/settings/Lightbulb';
import { isRecommended, type PolicyRecord } from './listPolicies';

type Props = {
  policy: PolicyRecord;
  /**
   * Receives the whole record, not just the id, so the parent can store it as the choice directly.
   */
  handlePress(policy: PolicyRecord): void;
  isSelected: boolean;
  /** Retired: shown because the listing has this policy, but it can't be chosen. */
  isDeprecated: boolean;
  /**
   * Leaves out the line below the row, which otherwise separates it from the next.
   */
  isLast: boolean;
};

export function Policy({ policy, handlePress, isSelected, isDeprecated, isLast }: Props) {
  // Decided by the policy's hours, not its title: 2 or "2" makes it recommended, so renaming a
  // policy doesn't move the badge.
  const isBest = isRecommended(policy);

  // The whole row is the control and carries the role and checked state; the Checkbox gets no
  // press handler and only mirrors isSelected. Disabling the row keeps a retired policy from being
  // chosen while it can still show as checked.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={isDeprecated}
      onPress={() => handlePress(policy)}
      style={[styles.policy, !isLast && styles.divided, isDeprecated && styles.deprecated]}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <Text weight="bold">
            {policy.title}
            {isBest && (
              <Text preset="subheadline" weight="bold" color="blue">
                {'  Recommended'}
              </Text>
            )}
          </Text>
          <Text preset="subheadline" color="secondary">
            {policy.description}
          </Text>
        </View>
        <Checkbox selected={isSelected} selectedColor={colors['accent-500']} />
      </View>
      {isBest && (
        <View style={styles.tip}>
          <Lightbulb />
          <Text preset="subheadline" color="text-accent" style={styles.words}>
            Hosts with this policy typically earn 45% more
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  policy: { gap: presets[3], paddingVertical: presets[3] },
  divided: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  deprecated: { opacity: 0.25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: 12,
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
});
