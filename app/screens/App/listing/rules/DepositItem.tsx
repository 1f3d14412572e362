/*
 * Tells guests that larger bookings need a deposit and links to an explanation.
 * `DepositExplanation` hands `explain` to its child, and the link calls it on a press.
 */
import { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { InfoItem } from '@/domain/listings/InfoItem';
import { DepositExplanation } from '@/domain/price-breakdown/deposit/DepositExplanation';
import { ItemAction } from './ItemAction';

type Props = {
  listingId: string;
  /** As it is shown. */
  amount: string;
  /** The size of a party that pays it. */
  threshold: number;
};

/**
 * All props go on to the explanation as well. The amount is printed as it comes, so the caller
 * must have formatted it.
 */
export const DepositItem = (deposit: Props) => (
  <DepositExplanation enteredFrom={EnteredFrom.PDP} {...deposit}>
    {(explain) => (
      <InfoItem
        title="Security Deposit"
        subtitle={`A ${deposit.amount} deposit is required for bookings with ${deposit.threshold} or more guests`}
      >
        <ItemAction onPress={explain}>Learn how security deposit work</ItemAction>
      </InfoItem>
    )}
  </DepositExplanation>
);
