/*
 * Shows a card with the name and icon of a pass above its details for the current step. It looks
 * the pass up in `usePasses` by listing and type instead of taking it as a prop, so its callers
 * need not have one at hand.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import type { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { PassInfoCardContent } from './PassInfoCardContent';

type Props = { listingID: number; type: TypedPassType; currentStep: PassSetupStep; isEdit?: boolean };

/** The pass as far as it is set up, over the step that is next. */
export function PassSetupProgressInfoCard({ listingID, type, currentStep, isEdit = false }: Props) {
  const pass = usePasses(listingID).getPassByType(type);
  // A type without a config has no icon, and its heading then shows the name alone.
  const icon = passTypeConfig[type]?.icon;

  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text preset="headline" weight="bold" style={styles.name}>
          {hostPassName(type, pass)}
        </Text>
        {icon && <LagunexSvg icon={icon} />}
      </View>
      <PassInfoCardContent currentStep={currentStep} pass={pass} isEdit={isEdit} />
    </View>
  );
}

/**
 * `name` takes the free width, which keeps the icon at the far end and lets a long name wrap.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    marginTop: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  name: { flex: 1 },
});
