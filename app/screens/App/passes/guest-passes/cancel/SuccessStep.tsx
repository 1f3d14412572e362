/*
 * Tells the guest that the pass is cancelled, with the outcome that `describeRefund` words for it,
 * and leaves through `onFinish`.
 */
import type { GuestPass } from '@/domain/passes/passFragments';
import { DoneStep } from '@/domain/passes/steps/DoneStep';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';

export const SuccessStep = ({ guestPass, onFinish }: { guestPass: GuestPass; onFinish(): void }) => (
  <DoneStep
    title="Your pass has been canceled"
    text={describeRefund(guestPass).outcome}
    action={{ preset: 'fullWidthPrimary', text: 'Okay', onPress: onFinish }}
  />
);
