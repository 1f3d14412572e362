import { Button, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { DepositSheet } from './DepositSheet';
import { DepositStepCard } from './DepositStepCard';
import { getGuestSteps, HOST_STEPS } from './depositSteps';

/** While the server has not said how many people a deposit is for. */
const USUAL_THRESHOLD = 30;

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** The sheet has gone, however it was closed. */
  onClose?(): void;
  /** Explains what happens to a guest's money; without it, how a host asks for a deposit. */
  guestMode?: boolean;
  /** For guests: the deposit, as it is shown. */
  amount?: string;
  /** From how many people on it is asked. For hosts, the least that they can set. */
  threshold?: number;
  onSetup?(): void;
  /** For hosts: only the explanation. */
  hideCta?: boolean;
};

export function SecurityDepositIntroSheet({
  sheetRef,
  onClose,
  guestMode = false,
  amount = '',
  threshold = USUAL_THRESHOLD,
  onSetup,
  hideCta = false,
}: Props) {
  const sheet = useSheetHandle(sheetRef);
  const footer = !guestMode && !hideCta && (
    <>
      <Button
        size="lg"
        buttonStyle="capsule"
        fullWidth
        onPress={onSetup}
        typographyProps={{ weight: 'bold' }}
      >
        Set up security deposit
      </Button>
      <Button variant="ghost" labelColor="secondary" onPress={() => sheet.current?.dismiss()}>
        Nevermind
      </Button>
    </>
  );

  return (
    <DepositSheet
      sheetRef={sheet}
      title="How security deposit works"
      exit="Close"
      onClose={onClose}
      footer={footer}
    >
      <Introduction guestMode={guestMode} threshold={threshold} />
      <View style={styles.steps}>
        {(guestMode ? getGuestSteps(amount, threshold) : HOST_STEPS).map((step, index) => (
          <DepositStepCard key={step.description} number={index + 1} step={step} />
        ))}
      </View>
    </DepositSheet>
  );
}

function Introduction({ guestMode, threshold }: { guestMode: boolean; threshold: number }) {
  return (
    <Text color="secondary">
      {guestMode ? (
        'A refundable security deposit is required for large bookings to ensure a worry-free experience.'
      ) : (
        <>
          Security deposits can provide you with extra peace of mind on large bookings with{' '}
          <Text weight="bold" color="secondary">
            at least {threshold} guests
          </Text>
        </>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ steps: { gap: presets[5], marginTop: presets[4] } });
