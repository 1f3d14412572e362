/*
 * Lays out a numeric field in one row, with an optional icon, its label and the input, and ties
 * the input to the property's draft.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlSublabel } from '@/components/form/ControlSublabel';
import { StaticNumericInput } from '@/components/form/StaticNumericInput';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { ControlProps } from './ControlProps';
import { getRules } from './getRules';
import { usePropertyDraft } from './usePropertyDraft';

/** A number that the host types. */
export function NumericInput({ control, selector, rules }: ControlProps) {
  // A missing value is shown as an empty input rather than as the word 'undefined', while a 0 is
  // kept and shown as '0'.
  const { value, setDraft } = usePropertyDraft({ control, selector });
  // The icon comes from the server's rules, so without rules the row simply starts with the label.
  const { icon } = getRules(rules, 'NumericInputRules') ?? {};

  return (
    <View style={styles.row}>
      {!!icon && <LagunexSvg icon={icon} />}
      <View style={styles.words}>
        <Text color="secondary" weight="semibold">
          {control.label}
        </Text>
        <ControlSublabel>{control.sublabel}</ControlSublabel>
      </View>
      <StaticNumericInput
        value={String(value ?? '')}
        handleOnChange={setDraft}
        accessibilityLabel={control.label ?? undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});
