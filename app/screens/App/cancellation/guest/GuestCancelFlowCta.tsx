/*
 * Draws the footer under the cancellation steps and derives its wording from the current step
 * alone. The confirming steps show what was paid, the warning that cancelling is permanent, and a
 * confirm button. A press goes to the parent's handler, which has to decide by step what happens
 * next.
 */
import { presets } from 'korvane';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, DoubleTapGuard } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { CentredText } from '@/components/text/CentredText';
import type { CancelStep } from './CancelStep';

type Props = {
  onNext(): void;
  currentStep: CancelStep;
  /** What the guest has paid. */
  label: string;
  /**
   * Puts the button into its loading state.
   */
  isWorking?: boolean;
};

/**
 * `booking-request` is left out on purpose of the label: it shares the warning and the button
 * text, but shows no paid amount.
 */
const CONFIRMING: CancelStep[] = [
  'confirm-refund',
  'confirm-free',
  'confirm-not-refund',
  'membeship-charges-info',
];

/** The one button under every step. */
export function GuestCancelFlowCta({ onNext, currentStep, label, isWorking = false }: Props) {
  // The larger of this inset and the preset becomes the bottom padding, so a phone with an inset
  // of 0 still gets some space.
  const { bottom } = useSafeAreaInsets();
  const isConfirming = CONFIRMING.includes(currentStep);

  // The key gives each step a fresh `DoubleTapGuard`, so a press on one step does not carry its
  // state over to the next.
  return (
    <LinedFooter style={{ paddingBottom: Math.max(bottom, presets[3]) }}>
      {isConfirming && !!label && (
        <CentredText preset="subheadline" color="secondary">
          {label}
        </CentredText>
      )}
      {(isConfirming || currentStep === 'booking-request') && (
        <CentredText preset="subheadline" weight="bold" color="secondary">
          Cancelling is permanent and you will not be able to recover this reservation.
        </CentredText>
      )}
      <DoubleTapGuard key={currentStep}>
        <Button
          preset="fullWidthPrimary"
          text={nameButton(currentStep)}
          loading={isWorking}
          onPress={onNext}
        />
      </DoubleTapGuard>
    </LinedFooter>
  );
}

/**
 * Steps without a name of their own, such as `reason` and `option-to-reschedule`, fall through to
 * "Next". A new step that cancels the booking must be added to `CONFIRMING`, or its button would
 * read "Next" and the warning would be missing.
 */
function nameButton(step: CancelStep) {
  if (step === 'dont-cancel') return 'Contact host';
  if (step === 'cancelled-by-host') return 'Choose a refund option';
  if (CONFIRMING.includes(step) || step === 'booking-request') return 'Confirm cancellation';
  return step === 'success' ? 'Done' : 'Next';
}
