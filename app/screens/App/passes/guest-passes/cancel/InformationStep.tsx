/*
 * States the full-refund terms above the details of the pass that is to be cancelled. It keeps no
 * state and sends nothing: Next, back and "never mind" go straight to the callbacks it is given.
 * The terms come from the constant `FULL_REFUND` and not from `guestPass`, so the card promises
 * the same for every pass handed in.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { MembershipWarningCard } from '@/domain/passes/MembershipWarningCard';
import { PassAndListingInfo } from '@/domain/passes/PassAndListingInfo';
import type { GuestPass } from '@/domain/passes/passFragments';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { FULL_REFUND } from '@/screens/App/passes/held-pass/describeRefund';

type Props = { guestPass: GuestPass; onBack(): void; onNext(): void; onNevermind(): void };

export const InformationStep = ({ guestPass, onBack, onNext, onNevermind }: Props) => (
  <StepFrame
    onBack={onBack}
    action={{ preset: 'fullWidthPrimary', text: 'Next', onPress: onNext }}
    onNevermind={onNevermind}
  >
    <Text role="heading" preset="title-3" weight="bold">
      Cancel Pass
    </Text>
    <MembershipWarningCard mode="success" title={FULL_REFUND.title} strings={[FULL_REFUND.terms]} />
    <View style={styles.pass}>
      <PassAndListingInfo guestPass={guestPass} hideFinalBorder />
    </View>
  </StepFrame>
);

const styles = StyleSheet.create({
  pass: {
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
});
