import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import type { GuestPass } from '@/domain/passes/passFragments';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';
import { StepFrame } from '@/screens/App/passes/held-pass/StepFrame';

type Props = {
  guestPass: GuestPass;
  isCanceling: boolean;
  onBack(): void;
  onConfirm(): void;
  onNevermind(): void;
};

export function RefundStep({ guestPass, isCanceling, onBack, onConfirm, onNevermind }: Props) {
  const { total, way } = describeRefund(guestPass);

  return (
    <StepFrame
      isCentred
      onBack={onBack}
      action={{
        preset: 'fullWidthSummerSun',
        text: 'Confirm cancellation',
        loading: isCanceling,
        onPress: onConfirm,
      }}
      onNevermind={onNevermind}
    >
      <LagunexSvg icon="Money" />
      <Text role="heading" preset="title-3" weight="bold" style={styles.words}>
        You will be refunded {total}
      </Text>
      <Text style={styles.words}>{way}</Text>
      <Text preset="subheadline" color="secondary" style={styles.words}>
        Canceling is permanent and you will not be able to recover this Pass.
      </Text>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ words: { textAlign: 'center' } });
