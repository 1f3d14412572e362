/*
 * Puts the safety rules to the guest as an agreement step; a press hands the parent the opposite
 * answer.
 */
import { AgreementStep } from './AgreementStep';
import { safetyRules } from './ruleRows';

type Props = { agreeToSafe: boolean; setAgreeToSafe(agrees: boolean): void };

export const SafeStep = ({ agreeToSafe, setAgreeToSafe }: Props) => (
  <AgreementStep
    textList={safetyRules}
    text="I agree to these rules"
    isAgreed={agreeToSafe}
    toggle={() => setAgreeToSafe(!agreeToSafe)}
  />
);
