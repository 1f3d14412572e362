/*
 * Lets a guest choose between credits and cash and previews what that choice gives back. The
 * selection is derived on each render from the Klarna sentence, the guest's own choice and the
 * recommendation for the country, in that order. One effect hands it to the parent through a ref,
 * another reports it to analytics. The balance row at the bottom follows the same selection.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useUserStore } from '@/core/stores/userStore';
import { areCreditsRecommended } from '@/domain/refunds/areCreditsRecommended';
import { CreditBalanceRow } from '@/domain/refunds/CreditBalanceRow';
import { SelectionComponent } from '@/domain/refunds/SelectionComponent';
import type { RefundMethod } from './CancelStep';

/**
 * Keyed by the guest's choice, not by the form in which the money comes: `creditsToRefund.cash` is
 * the part that returns as credits although cash was chosen.
 */
type Amounts = Record<RefundMethod, number>;

type Props = {
  /**
   * Above 0, it adds a sentence about returned Pass hours to the cash option.
   */
  passHoursUsed: number;
  cashRefundLabel: string;
  /** What each choice gives back in credits. */
  creditsToRefund: Amounts;
  /** All that each choice gives back. */
  totalWithCredits: Amounts;
  /**
   * A sentence on Klarna's fee, or empty. What was paid with Klarna only goes back through Klarna, so there is no
   * choice then.
   */
  klarnaFees: string;
  /** Through which the parent reads the choice. */
  selectedRefundMethod: RefObject<RefundMethod>;
  /**
   * Turns the cash title into "Partial cash refund", unless a member has no service fee held in
   * credits.
   */
  isPartialRefund: boolean;
  /** Not every membership waives the fee at every listing. */
  serviceFeesInCredits: number;
  reservationId: string;
  /** The listing's. */
  countryCode: string;
};

const QUESTION = 'How would you like to be refunded';

export function GuestCancelConfirmWithRefund({
  passHoursUsed,
  cashRefundLabel,
  creditsToRefund,
  totalWithCredits,
  klarnaFees,
  selectedRefundMethod,
  isPartialRefund,
  serviceFeesInCredits,
  reservationId,
  countryCode,
}: Props) {
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  // Both conditions are needed: a member whose service fee still comes back as credits does not
  // get the perk shown.
  const hasNoFee = isMember && serviceFeesInCredits === 0;
  const isRecommended = areCreditsRecommended(countryCode);
  // Stays undefined until the guest presses an option, so the default can follow the
  // recommendation.
  const [chosen, setChosen] = useState<RefundMethod>();
  // A non-empty Klarna sentence forces cash, even over an earlier press. Otherwise the guest's
  // choice wins, and without one the recommendation decides: a country where credits are
  // recommended starts on credits, another on cash.
  const selected = klarnaFees ? 'cash' : (chosen ?? (isRecommended ? 'credits' : 'cash'));
  const isCredit = selected === 'credits';
  const { cash, credits } = totalWithCredits;
  // With credits chosen this is the whole sum, with cash only the part that still returns as
  // credits. If that part is 21.5, the row below shows 21.5 in credits; if it is 0, the row shows
  // the cash total instead.
  const inCredits = isCredit ? credits : creditsToRefund.cash;

  // Writing to the ref does not render the parent again, so the parent has to read it when it
  // acts, not while it renders. Running on mount too, the effect hands over the default even if
  // the guest presses nothing.
  useEffect(() => {
    selectedRefundMethod.current = selected;
  }, [selected, selectedRefundMethod]);

  // Reports the preselected option on mount and again when the kind or an amount changes. The
  // whole total goes under the chosen kind and 0 under the other. The dependencies are plain
  // values, so a new `totalWithCredits` object with equal numbers sends no second event.
  useEffect(() => {
    SegmentService.client?.guestSelectedRefundType({
      bookingId: reservationId,
      cashRefundAmount: isCredit ? 0 : cash,
      creditRefundAmount: isCredit ? credits : 0,
      isCredit,
    });
  }, [reservationId, isCredit, cash, credits]);

  return (
    <View style={styles.step}>
      <Text role="heading" preset="title-3" weight="bold">
        {QUESTION}
      </Text>
      <View role="radiogroup" aria-label={QUESTION}>
        <SelectionComponent<RefundMethod>
          option="credits"
          isSelected={isCredit}
          onSelect={setChosen}
          disabled={!!klarnaFees}
          title="Credit refund"
          isRecommended={isRecommended}
          description={
            <Text preset="subheadline" color="secondary">
              All funds available immediately.
            </Text>
          }
        />
        <Divider />
        <SelectionComponent<RefundMethod>
          option="cash"
          isSelected={!isCredit}
          onSelect={setChosen}
          title={isPartialRefund && !hasNoFee ? 'Partial cash refund' : 'Cash refund'}
          description={
            <>
              <Text preset="subheadline" color="secondary">
                {cashRefundLabel}
              </Text>
              {!!klarnaFees && (
                <Text preset="subheadline" weight="bold" color="red">
                  {klarnaFees}
                </Text>
              )}
              {passHoursUsed > 0 && (
                <Text preset="subheadline" color="secondary">
                  {`Additionally, ${pluralize('hour', passHoursUsed, true)} will be refunded to your Pass.`}
                </Text>
              )}
            </>
          }
        />
      </View>
      {inCredits > 0 ? (
        <CreditBalanceRow refundScreen showPremiumPerk={hasNoFee} incomingRefund={inCredits} />
      ) : (
        <CreditBalanceRow
          refundScreen
          isCashRefund
          showPremiumPerk={hasNoFee}
          incomingRefund={cash}
          countryCode={countryCode}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: presets[3] } });
