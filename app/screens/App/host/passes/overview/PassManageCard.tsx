/*
 * Fills the shared card frame with a stored pass: its state as a pill over the name, and its terms
 * as the content. The label and the press handler come from the caller.
 */
import { hostPassName } from '@/domain/passes/host/hostPassName';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { PassInfoCardContent } from '@/screens/App/host/passes/setup/PassInfoCardContent';
import { PassCardFrame } from './PassCardFrame';
import { PassStatePill } from './PassStatePill';

type Props = {
  passType: TypedPassType;
  /** The stored pass, without what its host has staged. */
  pass: HostPassV2;
  action: string;
  /**
   * Required here, though optional in the frame, so this card is not shown faded.
   */
  onPress(): void;
};

export const PassManageCard = ({ passType, pass, action, onPress }: Props) => (
  <PassCardFrame
    passType={passType}
    name={hostPassName(passType, pass)}
    action={action}
    onPress={onPress}
    above={<PassStatePill state={pass.state} />}
  >
    <PassInfoCardContent currentStep={PassSetupStep.None} isEdit skipEmpty pass={pass} />
  </PassCardFrame>
);
