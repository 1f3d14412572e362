import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { PassDetailPill } from '@/domain/passes/pills/PassDetailPill';
import { usePassPills } from '@/domain/passes/pills/usePassPills';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';

type Props = {
  currentStep: PassSetupStep;
  /** The whole pass is set already, and at most one step is being changed. */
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
  const price = isPriceSet && (pass?.fullPrice ?? pass?.price);

  return (
    <View>
      <View style={styles.pills}>
        {pills.map(({ text, status }) => (
          <PassDetailPill key={`${text} ${status}`} text={text} status={status} />
        ))}
      </View>
      {mode === 'guest' && <View style={styles.line} />}
      {price && (
        <View style={styles.price}>
          <Text preset="title-2" weight="extrabold">
            {formatPassMoney(price)}/mo
          </Text>
          {mode === 'host' && price === pass?.fullPrice && (
            <Text preset="caption" color="secondary">
              What guests pay, with the service fee
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The last row of pills has its gap below it, too.
  pills: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: -presets[2] },
  line: { height: 1, marginTop: presets[3], backgroundColor: colors['border-secondary'] },
  price: { marginTop: presets[3] },
});
