import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, palette } from '@/components';
import type { RuleSettingFragment } from '@/core/graphql/generated';
import { InfoItem } from '@/domain/listings/InfoItem';
import { AdditionalRules } from './AdditionalRules';

type Props = {
  listing: {
    rule_settings?: readonly RuleSettingFragment[] | null;
    /** May hold markup. */
    additional_rules?: string | null;
  };
};

/** What the host allows, and what not. */
export function ListingRulesInfo({ listing: { rule_settings, additional_rules } }: Props) {
  const rules = rule_settings?.filter(({ active, is_allowed }) => active && is_allowed != null) ?? [];

  return (
    <InfoItem title="Rules">
      {rules.map(({ id, name, is_allowed }) => (
        <View
          key={id}
          accessible
          aria-label={`${name}: ${is_allowed ? 'allowed' : 'not allowed'}`}
          style={styles.rule}
        >
          <View style={styles.mark}>
            {is_allowed ? (
              <LagunexSvg icon="CheckThin" color={palette.ctaBlue} />
            ) : (
              <LagunexSvg icon="Cross" color={palette.grayBlue} />
            )}
          </View>
          <Text preset="subheadline" weight="semibold" style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
      <AdditionalRules text={additional_rules} />
    </InfoItem>
  );
}

const styles = StyleSheet.create({
  rule: { flexDirection: 'row', alignItems: 'center', gap: presets[2], paddingVertical: presets[1] },
  // The two marks differ in width.
  mark: { width: 24, alignItems: 'center' },
  name: { flex: 1 },
});
