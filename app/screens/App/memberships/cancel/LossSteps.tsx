import { Text } from 'korvane';
import { LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { formatDay } from '@/screens/App/memberships/manage/membershipState';
import { StepText, StepTitle } from './StepParts';

type Props = { membership: Premium };

/** On one line. */
const endOf = ({ endDatetimeUtc }: Premium) => formatDay(endDatetimeUtc).replaceAll(' ', '\u00a0');

export const CreditsLost = ({ membership, creditsLost }: Props & { creditsLost: number }) => (
  <>
    <LagunexSvg icon="PiggySad" />
    <StepTitle>
      {`You will lose ${Localization().formatCurrency(creditsLost)} in free credits if you cancel.`}
    </StepTitle>
    <StepText>
      {`By canceling Premium, your free credits will expire the same day your subscription is inactive (${endOf(membership)}). Don’t lose out on free credits that come with Premium.`}
    </StepText>
  </>
);

/** Fees that the membership has saved, and that are owed without it. */
export const FeesLost = ({ membership, feesLost }: Props & { feesLost: number }) => (
  <>
    <LagunexSvg icon="Money" />
    <StepText>
      {'By canceling premium, all service fees ('}
      <Text color="red" weight="bold">
        {Localization().formatCurrency(feesLost)}
      </Text>
      {`) saved on bookings scheduled for after your membership expiration date (${endOf(membership)}) will be charged to your card.`}
    </StepText>
  </>
);
