/*
 * Builds a card that tells the guest whether a refund is due and why. Eligibility is decided by
 * the caller and sets the card's mode, its title and the wording on the grace period. The policy
 * text comes from a hook fed with the listing's policy and country, and a paragraph on the Pass is
 * added when one sold with the booking is still pending.
 */
import { Text } from 'korvane';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { MembershipWarningCard } from '@/domain/passes/MembershipWarningCard';
import { describeDepositRefund } from '@/domain/refunds/describeDepositRefund';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasPendingUpsoldPass } from './hasPendingUpsoldPass';

type Props = {
  reservation: Reservation;
  /**
   * Must agree with the refund offered elsewhere in the flow, since nothing here checks it against
   * the policy or the time left.
   */
  isEligibleForRefund: boolean;
  /** What Klarna keeps. */
  klarnaFees: number;
};

/** Whether there is a refund, by which rule, and what becomes of a pass that was sold with the booking. */
export function GuestCancelFlowInfoBox({ reservation, isEligibleForRefund, klarnaFees }: Props) {
  const { cancellation_policy, country_code } = reservation.poolPrivate;
  // Klarna's fee and whether the booking has a `premium_id` go into the description too, so the
  // same policy can read differently for two bookings.
  const { cancelDescription } = useCancellationPolicyDescription(
    cancellation_policy,
    country_code,
    null,
    klarnaFees,
    !!reservation.premium_id,
  );
  // Fills the sentence on the grace period: an eligible booking reads "within the grace period",
  // another "outside the grace period". The deposit sentence that follows it is dropped by
  // `filter(Boolean)` when it is empty.
  const side = isEligibleForRefund ? 'within' : 'outside';

  return (
    <MembershipWarningCard
      mode={isEligibleForRefund ? 'success' : 'error'}
      title={
        isEligibleForRefund
          ? 'You will be refunded for this reservation.'
          : 'This booking is ineligible for a refund.'
      }
      strings={[
        `You are canceling ${side} the grace period of your host's cancellation policy.`,
        describeDepositRefund(reservation),
      ].filter(Boolean)}
    >
      <Paragraph title="Host's cancellation policy" text={cancelDescription} />
      {hasPendingUpsoldPass(reservation) && (
        <Paragraph
          title="Your Pass will be canceled"
          text={
            isEligibleForRefund
              ? 'Canceling this booking will cancel your scheduled Pass payment.'
              : 'This booking used a Pass discount. If you cancel, your Pass will also be canceled.'
          }
        />
      )}
    </MembershipWarningCard>
  );
}

/**
 * Returns a fragment, so both texts sit directly in the card and take its layout without a wrapper
 * of their own.
 */
const Paragraph = ({ title, text }: { title: string; text: string }) => (
  <>
    <Text preset="subheadline" weight="bold">
      {title}
    </Text>
    <Text preset="subheadline" color="secondary">
      {text}
    </Text>
  </>
);
