/*
 * Lets the guest choose between moving the reservation and going on with the cancellation. The
 * choice is kept in state, so that the radios redraw, and an effect copies it to the parent's ref,
 * which the parent reads when the guest moves on. A free reservation swaps the refund option for
 * one that yields 'free', so the parent can tell the two ways of cancelling apart. The box below
 * the options states the refund and its rule from the same reservation and eligibility flag, so
 * options and box agree as long as the parent passes one consistent set of props.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import { describeDepositRefund } from '@/domain/refunds/describeDepositRefund';
import { isPaidByPassAlone } from '@/domain/refunds/isWithinPolicy';
import { SelectionComponent } from '@/domain/refunds/SelectionComponent';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { CancelChoice } from './CancelStep';
import { hasPendingUpsoldPass } from './hasPendingUpsoldPass';
import { describePassEnd, PASS_ENDS } from './passTexts';

/**
 * The eligibility flag sets the wording and the colour of the box, while isFreeReservation decides
 * which cancelling option exists. The two are independent: a free reservation can still be
 * ineligible, and then the note about returned hours is left out.
 */
type Props = {
  title: string;
  /** Through which the parent reads the choice. */
  selectedRef: RefObject<CancelChoice>;
  reservation: Reservation;
  isEligibleForRefund: boolean;
  /** Nothing was paid, so there is nothing to refund. */
  isFreeReservation: boolean;
  serviceFeesInCredits: number;
  klarnaFees: number;
};

/** Offers another day in place of the cancellation, and tells what cancelling would mean. */
export function GuestCancelOptionToReschedule({
  title,
  selectedRef,
  reservation,
  isEligibleForRefund,
  isFreeReservation,
  serviceFeesInCredits,
  klarnaFees,
}: Props) {
  // Starts at the same value as the parent's ref, so moving on without touching a radio means
  // rescheduling.
  const [selected, setSelected] = useState<CancelChoice>('reschedule');
  // Passes the policy alone, for the short text under the refund option. The hook runs for a free
  // reservation too, where its text is not shown, because hooks can't be called conditionally.
  const { cancelFlowDescription } = useCancellationPolicyDescription(
    reservation.poolPrivate.cancellation_policy,
  );
  // A missing count becomes 0, which hides the note. With 2 the note says "2 hours", with 1 it
  // says "1 hour".
  const hours = reservation.pass_hours_used ?? 0;

  // Runs after the first render too, so mounting this step resets the parent's ref to
  // 'reschedule'. The choice survives a way forward and back just because the parent keeps the
  // step mounted.
  useEffect(() => {
    selectedRef.current = selected;
  }, [selected, selectedRef]);

  // The box counts the booking as free of fees if it has a premium_id and no service fee comes
  // back as credits. A member who paid the fee all the same fails the second test.
  return (
    <View style={styles.step}>
      <Text role="heading" preset="title-3" weight="bold">
        {title}
      </Text>
      <Text preset="subheadline" color="secondary">
        We get it, things pop up and plans change. How about rescheduling this reservation, instead?
      </Text>
      <View role="radiogroup" aria-label={title}>
        <SelectionComponent<CancelChoice>
          option="reschedule"
          isSelected={selected === 'reschedule'}
          onSelect={setSelected}
          icon="CalendarHeart"
          title="Reschedule"
          isRecommended
          description={
            <Text preset="subheadline" color="secondary">
              Don’t wait days for a refund—your full booking value goes straight to your new date.
            </Text>
          }
        />
        <Divider />
        {isFreeReservation ? (
          <SelectionComponent<CancelChoice>
            option="free"
            isSelected={selected === 'free'}
            onSelect={setSelected}
            icon="CalendarX"
            title="Continue with cancellation"
            description={
              <>
                <Text preset="subheadline" color="secondary">
                  No charges were made for this reservation.
                </Text>
                {hours > 0 && isEligibleForRefund && (
                  <Note>{` You used ${pluralize('hour', hours, true)} from your Pass which are going to be refunded.`}</Note>
                )}
              </>
            }
          />
        ) : (
          <SelectionComponent<CancelChoice>
            option="refund"
            isSelected={selected === 'refund'}
            onSelect={setSelected}
            icon="CalendarX"
            title={`Continue ${isEligibleForRefund ? 'with' : 'without'} refund`}
            description={
              <>
                <Text preset="subheadline" color="secondary">
                  {cancelFlowDescription}
                </Text>
                {serviceFeesInCredits > 0 && (
                  <Note> Service fees are refunded in credits and will available to use immediately.</Note>
                )}
              </>
            }
          />
        )}
      </View>
      <GuestCancelFlowInfoBox
        reservation={reservation}
        isEligibleForRefund={isEligibleForRefund}
        klarnaFees={klarnaFees}
        isFreeOfFees={!!reservation.premium_id && serviceFeesInCredits === 0}
      />
    </View>
  );
}

/**
 * The label is nested in the outer Text and runs on into the sentence. Nothing separates the two,
 * so callers begin their string with a space.
 */
const Note = ({ children }: { children: string }) => (
  <Text preset="subheadline" color="secondary">
    <Text preset="subheadline" weight="bold">
      Note:
    </Text>
    {children}
  </Text>
);

type GuestCancelFlowInfoBoxProps = {
  reservation: Reservation;
  isEligibleForRefund: boolean;
  /** The fee that Klarna keeps. */
  klarnaFees: number;
  /** By its membership, which not every listing honours. */
  isFreeOfFees: boolean;
};

/** Whether there is a refund, by which rule, and what becomes of a pass that was sold with the booking. */
function GuestCancelFlowInfoBox({
  reservation,
  isEligibleForRefund,
  klarnaFees,
  isFreeOfFees,
}: GuestCancelFlowInfoBoxProps) {
  const { cancellation_policy, country_code } = reservation.poolPrivate;
  // Unlike the call for the option above, this one adds the country, the fees and the membership
  // flag, so the two texts can differ for the same policy.
  const { cancelDescription } = useCancellationPolicyDescription(
    cancellation_policy,
    country_code,
    null,
    klarnaFees,
    isFreeOfFees,
  );
  const side = isEligibleForRefund ? 'within' : 'outside';
  // Such a booking gets the sentence about its hours in place of the one about the grace period,
  // so "outside" isn't read as a loss.
  const isLateForFree =
    isPaidByPassAlone(reservation) && !ReservationService.isNotIntoCancellationPolicy(reservation);

  // The filter drops an empty deposit text, so the card gets no blank line. The paragraph about
  // the pass appears just for a booking that hasPendingUpsoldPass accepts.
  return (
    <MembershipWarningCard
      mode={isEligibleForRefund ? 'success' : 'error'}
      title={
        isEligibleForRefund
          ? 'You will be refunded for this reservation.'
          : 'This booking is ineligible for a refund.'
      }
      strings={[
        isLateForFree
          ? 'The hours of your Pass come back however late you cancel.'
          : `You are canceling ${side} the grace period of your host's cancellation policy.`,
        describeDepositRefund(reservation),
      ].filter(Boolean)}
    >
      <Paragraph title="Host's cancellation policy" text={cancelDescription} />
      {hasPendingUpsoldPass(reservation) && (
        <Paragraph title={PASS_ENDS} text={describePassEnd(isEligibleForRefund)} />
      )}
    </MembershipWarningCard>
  );
}

/**
 * A fragment without a wrapper, so both lines take their spacing from the enclosing card.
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

const styles = StyleSheet.create({ step: { gap: presets[2] } });
