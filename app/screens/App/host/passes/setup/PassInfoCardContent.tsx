import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { PassSetupStep } from '@/domain/passes/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { PassDetailPill } from '@/domain/passes/pills/PassDetailPill';
import { usePassPills } from '@/domain/passes/pills/usePassPills';

type Props = {
  currentStep: PassSetupStep;
  /** All of it is set already, and one step is being changed, or none. */
  isEdit?: boolean;
  /** Leaves out what the pass doesn't say. */
  skipEmpty?: boolean;
  pass?: HostPassV2;
  mode?: 'host' | 'guest';
};

/** What a pass gives, and what it costs a month. */
export function PassInfoCardContent({
  currentStep,
  isEdit = false,
  skipEmpty = false,
  pass,
  mode = 'host',
}: Props) {
  const pills = usePassPills({ currentStep, isEdit, pass, skipEmpty, mode });
  const isPriceSet = currentStep !== PassSetupStep.Price && (isEdit || currentStep > PassSetupStep.Price);
  const amount = pass?.fullPrice?.amount ?? pass?.price?.amount;

  return (
    <View>
      <View style={styles.pills}>
        {pills.map(({ text, status }) => (
          <PassDetailPill key={`${text} ${status}`} text={text} status={status} />
        ))}
      </View>
      {mode === 'guest' && <View style={styles.line} />}
      {isPriceSet && amount !== undefined && (
        <Text preset="title-2" weight="extrabold" style={styles.price}>
          ${amount / 100}/mo
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap' },
  line: { height: 1, marginVertical: presets[2], backgroundColor: colors['border-secondary'] },
  price: { marginTop: presets[1] },
});
