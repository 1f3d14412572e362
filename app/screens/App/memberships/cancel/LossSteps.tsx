/*
 * Draws the two warnings about loss: free credits that expire, and saved fees that become payable.
 * CancelSteps hands in the amounts, and the end date comes from the membership. The step about
 * fees also lets the member choose another card, which is saved through useMembershipCard.
 */
import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { PayingCard } from '@/domain/payments/cards/PayingCard';
import { payOnce } from '@/domain/payments/paymentLock';
import { formatDay, isRunning } from '@/screens/App/memberships/manage/membershipState';
import { useMembershipCard } from '@/screens/App/memberships/manage/useMembershipCard';
import { StepText, StepTitle } from './StepParts';

type Props = { membership: Premium };

/** On one line. */
const endOf = ({ endDatetimeUtc }: Premium) => formatDay(endDatetimeUtc).replaceAll(' ', '\u00a0');

/**
 * The brackets hold the end date for a running membership and 'immediately' for one that no longer
 * runs, whose end date would tell the member nothing useful.
 */
export const CreditsLost = ({ membership, creditsLost }: Props & { creditsLost: number }) => (
  <>
    <LagunexSvg icon="PiggySad" />
    <StepTitle>
      {`You will lose ${Localization().formatCurrency(creditsLost)} in free credits if you cancel.`}
    </StepTitle>
    <StepText>
      {`By canceling Premium, your free credits will expire the same day your subscription is inactive (${isRunning(membership) ? endOf(membership) : 'immediately'}). Don’t lose out on free credits that come with Premium.`}
    </StepText>
  </>
);

/** Fees that the membership has saved, and that are owed without it. Its card pays them, so it can be changed here. */
export function FeesLost({ membership, feesLost }: Props & { feesLost: number }) {
  // CancelSteps passes the current membership here and not the one kept from the opening, so a
  // card saved in this step can show up in it. The save runs inside payOnce, the lock shared with
  // payments.
  const { card, save } = useMembershipCard(membership);
  return (
    <>
      <LagunexSvg icon="Money" />
      <StepText>
        {'By canceling premium, all service fees ('}
        <Text color="red" weight="bold">
          {Localization().formatCurrency(feesLost, { currency: membership.price.currencyCode })}
        </Text>
        {`) saved on bookings scheduled for after your membership expiration date (${endOf(membership)}) will be charged to your card.`}
      </StepText>
      <View style={styles.card}>
        <PayingCard
          card={card}
          // Nobody cancels while the former card would still be charged.
          onChange={(chosen) => void payOnce(() => save(chosen))}
          from={UserSavedAddPaymentMethodWalletEnteredFrom.Checkout}
        />
      </View>
    </>
  );
}

/**
 * Steps in a low sheet have their items centred, which would shrink the card to the width of its
 * content. Stretching gives it the full width back.
 */
const styles = StyleSheet.create({ card: { alignSelf: 'stretch' } });
