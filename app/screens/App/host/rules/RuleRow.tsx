/*
 * Shows one house rule as a row with its icon, its name, an optional description and a toggle. It
 * keeps no state: the toggle's value is read from the rule, and a toggle is passed on through
 * onChange, so the parent has to hand back a changed rule for the new answer to last.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/controls/Toggle';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { RuleSettingFragment } from '@/core/graphql/generated';

type Props = { rule: RuleSettingFragment; onChange(isAllowed: boolean): void };

/**
 * The double negation turns an empty description into false, since React Native can't take a bare
 * string inside a View.
 */
export const RuleRow = ({ rule, onChange }: Props) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <LagunexSvg icon={rule.icon} width={20} height={20} color={colors['text-accent']} />
    </View>
    <View style={styles.words}>
      <Text weight="semibold">{rule.name}</Text>
      {!!rule.description && (
        <Text preset="subheadline" color="secondary">
          {rule.description}
        </Text>
      )}
    </View>
    <Toggle accessibilityLabel={rule.name} value={rule.is_allowed} onToggle={onChange} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: 2 },
});
