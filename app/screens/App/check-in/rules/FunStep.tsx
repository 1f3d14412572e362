/*
 * Puts the community guidelines to the guest as an agreement step. The parent keeps the answer and
 * is handed the opposite of the value last drawn.
 */
import { AgreementStep } from './AgreementStep';
import { communityGuidelines } from './ruleRows';

type Props = {
  agreeToCommunityGuidelines: boolean;
  setAgreeToCommunityGuidelines(agrees: boolean): void;
};

export const FunStep = ({ agreeToCommunityGuidelines, setAgreeToCommunityGuidelines }: Props) => (
  <AgreementStep
    textList={communityGuidelines}
    text="I agree to community rules"
    isAgreed={agreeToCommunityGuidelines}
    toggle={() => setAgreeToCommunityGuidelines(!agreeToCommunityGuidelines)}
  />
);
