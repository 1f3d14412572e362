/*
 * Lists a listing's rules on its page, each with a check mark or a cross, followed by the host's
 * additional rules. The marks come from `rule_settings`; if none of those can be shown, the older
 * list of rule names takes their place as one line of text.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { RuleSettingFragment } from '@/core/graphql/generated';
import { InfoItem } from '@/domain/listings/InfoItem';
import { AdditionalRules } from './AdditionalRules';
import { chosenRules, type ListingRules } from './ruleTexts';

/**
 * Takes just the two fields it reads from `ListingRules`, so a caller need not fetch those about
 * children and pets.
 */
type Props = {
  listing: Pick<ListingRules, 'rules' | 'additional_rules'> & {
    rule_settings?: readonly RuleSettingFragment[] | null;
  };
};

/** What the host allows, and what not. */
export function ListingRulesInfo({ listing }: Props) {
  // `is_allowed` has three states: true gives a check mark, false a cross, and null means
  // undecided and is left out. Testing with `!= null` keeps the false ones, which a plain truth
  // test would drop. If all settings are inactive or undecided, the list is empty and the older
  // text appears.
  const rules = listing.rule_settings?.filter(({ active, is_allowed }) => active && is_allowed != null) ?? [];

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
              <LagunexSvg icon="CheckThin" color={colors['accent-500']} />
            ) : (
              <LagunexSvg icon="Cross" color={colors['icon-secondary']} />
            )}
          </View>
          <Text preset="subheadline" weight="semibold" style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
      {rules.length === 0 && (
        // An older listing names only what it forbids.
        <Text preset="subheadline" color="secondary">
          {chosenRules(listing)}
        </Text>
      )}
      <AdditionalRules text={listing.additional_rules} />
    </InfoItem>
  );
}

/**
 * `flex: 1` lets a long name wrap beside its mark.
 */
const styles = StyleSheet.create({
  rule: { flexDirection: 'row', alignItems: 'center', gap: presets[2], paddingVertical: presets[1] },
  // The two marks differ in width.
  mark: { width: 24, alignItems: 'center' },
  name: { flex: 1 },
});
