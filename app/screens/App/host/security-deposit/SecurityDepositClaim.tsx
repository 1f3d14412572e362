/*
 * Lets a host claim part or all of the deposit held for one booking. A query brings the held
 * amount and the country whose currency is used; both inputs are kept as text, and the amount is
 * worked out from that text at each render. Submitting flags whatever is missing, or else passes
 * the claim in cents to useFileClaim, which sends it and, if the answer doesn't confirm it, asks
 * the server whether it arrived. Once it counts as filed, the bookings are fetched again and the
 * screen is left.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { presets, Text } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LoadFailure, ScreenLayout, StaticTextAreaInput, useSubmit } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { askServer } from '@/core/graphql/askServer';
import type {
  HostClaimInput,
  SecurityDepositForReservationDetailsQuery,
  SecurityDepositForReservationDetailsQueryVariables,
  SubmitHostClaimMutation,
  SubmitHostClaimMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { showError } from '@/core/toast/showError';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { securityDepositFragment } from '@/domain/reservations/moneyFragments';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { ClaimAmountField, flagged } from './ClaimAmountField';
import { clampClaim, readAmount } from './claimAmount';

/**
 * Adds this screen's params to the app's routes by declaration merging. Either id may be text or a
 * number, so they are converted where a number is needed.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SecurityDepositClaim: { listingId: string | number; reservationId: string | number };
  }
}

const LONGEST_REASON = 1000;
/**
 * Both the heading and the input's accessibility label, so that what is read aloud matches what is
 * seen.
 */
const REASON = 'Why do you need to keep the deposit?';

type Field = 'claimAmount' | 'claimReason';

/** After a stay, its host asks to keep some of the deposit, or all of it. */
export function SecurityDepositClaim() {
  const { listingId, reservationId } =
    useRoute<RouteProp<RootStackParamList, 'SecurityDepositClaim'>>().params;
  const bookingId = Number(reservationId);
  const navigation = useNavigation();
  const isSecondGeneration = useOnboardingV2();
  const { data, loading, reload } = useFormQuery(securityDepositForReservationDetails, {
    variables: { bookingId },
  });
  const reservation = data?.reservationDetails;
  const deposit = reservation?.security_deposit;
  // From cents to the main unit, as 150000 to 1500, and 0 until the deposit is known.
  const held = (deposit?.amount_minor ?? 0) / 100;
  const format = (amount: number) =>
    Localization(reservation?.poolPrivate.country_code).formatCurrency(amount);

  const [amountText, setAmountText] = useState('');
  const [reason, setReason] = useState('');
  // Filled by an attempt to submit, so an untouched form shows no outlines.
  const [missing, setMissing] = useState<Field[]>([]);
  const typed = readAmount(amountText);
  // Clamped here as well as on blur, because the host may submit without leaving the field: 0.5
  // counts as 1. Empty or unreadable text gives undefined, which holds the submission back.
  const amount = typeof typed === 'number' ? clampClaim(typed, held) : undefined;
  // Spaces alone are no reason, though a real one is sent just as it was typed.
  const hasReason = reason.trim() !== '';
  const isReasonMissing = missing.includes('claimReason');
  const unflag = (field: Field) => setMissing(missing.filter((each) => each !== field));

  // With no screen to go back to, the host is taken to the booking instead.
  function leave() {
    if (navigation.canGoBack()) navigation.goBack();
    else
      navigation.navigate('ReservationDetails', {
        bookingId,
        // Only they have this screen.
        isHost: true,
      });
  }

  // Used by both the header's arrow and the Nevermind button, so each way of giving up is counted.
  function exit() {
    leave();
    SegmentService.client?.hostPressedFileSDClaimExit({
      bookingId: reservationId,
      listingId: Number(listingId),
    });
  }

  const fileClaim = useFileClaim();
  const [submit, isSending] = useSubmit(async (isInFront) => {
    // The button stays pressable when the form is incomplete, so this check is what keeps such a
    // claim from being sent. Both fields are looked at, so that one attempt flags everything
    // missing.
    if (amount === undefined || !hasReason) {
      setMissing([
        ...(amount === undefined ? (['claimAmount'] as const) : []),
        ...(hasReason ? [] : (['claimReason'] as const)),
      ]);
      showError('Please enter the amount and reason for the claim');
      return;
    }
    // Sent before the claim, so it counts attempts, including those the server refuses. The amount
    // is in the main unit here and in cents below.
    SegmentService.client?.hostSubmittedSDClaim({
      bookingId,
      listingId,
      damagesAmount: amount,
      rationale: reason,
    });
    // Rounded because the product may miss the whole cent: 19.99 * 100 gives 1998.9999999999998.
    const isFiled = await fileClaim({
      amount_minor: Math.round(amount * 100),
      booking_id: bookingId,
      reason,
    });
    // The host has been told by now, and the form keeps its text for another attempt.
    if (!isFiled) return;
    // The host may have moved on while the claim was sent. Only a screen still in front may open
    // the booking when there is nothing to go back to.
    if (isInFront()) leave();
    else navigation.goBack();
  });

  // The first load and the sending cover the form, but a reload with the reservation at hand
  // doesn't. A reservation without a deposit counts as a failure too, as there is nothing to
  // claim.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="File a Claim"
      addHorizontalSpacing
      onLeftPress={exit}
      loading={(loading && !reservation) || isSending}
      error={!deposit && !loading}
      errorComponent={<LoadFailure message="We couldn’t load this security deposit." onRetry={reload} />}
      footer={
        <LinedFooter>
          <Button
            text="Submit Claim"
            textProps={{ weight: 'bold' }}
            style={(amount === undefined || !hasReason) && styles.incomplete}
            onPress={submit}
          />
          <Button preset="fullWidthGhost" text="Nevermind" onPress={exit} />
        </LinedFooter>
      }
    >
      <View style={styles.body}>
        <Text color="secondary">
          Complete this form to file a claim to keep all or part of a guest's security deposit. Our customer
          service team will review and contact you via email.
        </Text>
        <Question title="Amount to keep">
          You withheld {format(held)} from this guest. Please detail the value of your damages below, up to
          that amount.
        </Question>
        <ClaimAmountField
          held={held}
          text={amountText}
          formatAmount={format}
          isFlagged={missing.includes('claimAmount')}
          onChange={(text) => {
            // Any change lifts the outline, even if the new text isn't valid yet; the next attempt
            // checks again.
            unflag('claimAmount');
            setAmountText(text);
          }}
        />
        <Question title={REASON}>Let us know what happened, in detail.</Question>
        <StaticTextAreaInput
          rules={{ placeholder: 'The guest ...', characterLimit: LONGEST_REASON }}
          showStaticRemainingChars
          value={reason}
          handleOnChange={(text) => {
            unflag('claimReason');
            setReason(text);
          }}
          extraProps={{ accessibilityLabel: REASON }}
          overrideStyle={isReasonMissing && flagged}
          overrideContainerStyle={isSecondGeneration && isReasonMissing && flagged}
        />
      </View>
    </ScreenLayout>
  );
}

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.question}>
    <Text role="heading" preset="headline" weight="bold">
      {title}
    </Text>
    <Text color="secondary">{children}</Text>
  </View>
);

/** Says whether the claim is filed, and tells the host of a failure. */
function useFileClaim() {
  // The client is needed besides the mutation, to ask after a lost answer and to refetch the
  // bookings.
  const client = useApolloClient();
  const [send] = useMutation(submitHostClaim, ownErrors);

  /**
   * Whether the claim was filed although its answer got lost: a deposit is claimed only once. Another amount would be a
   * claim from another phone.
   */
  const isFiled = async ({ booking_id: bookingId, amount_minor: amount }: HostClaimInput) => {
    // If this brings no deposit either, the claim counts as not filed and the host sees the error.
    const found = await askServer(client, securityDepositForReservationDetails, { bookingId });
    const deposit = found?.reservationDetails?.security_deposit;
    if (deposit?.status !== 'under_review') return false;
    // The former is what the host gets in the end, so it may not be known yet.
    return [deposit.claim_amount_minor, deposit.claimed_amount_minor].includes(amount);
  };

  // Resolves to true or false so the screen can decide whether to leave. The server is asked a
  // second time only when the answer doesn't confirm the claim.
  return async (data: HostClaimInput) => {
    // Clears the message of an earlier attempt, which would otherwise stand beside this one.
    hideToast();
    const answer = await send({ variables: { data } });
    if (!readMutationAnswer(answer).done && !(await isFiled(data))) {
      // A refusal may come as data with a message and no error, so whichever is there is logged.
      Logger.ddReport({
        name: 'Security Deposit',
        message: 'Error submitting security deposit claim',
        stacktrace: JSON.stringify(answer.error ?? answer.data, null, 4),
      });
      tellRefusal(answer, { words: 'Error saving security deposit' });
      return false;
    }
    // Awaited, so that the refetch comes before the screen is left; a claim whose answer was lost
    // takes this path too.
    await refetchBookings(client);
    return true;
  };
}

/**
 * Serves both the form and the check after a lost answer, so the fragment must keep the status and
 * both claim amounts.
 */
const securityDepositForReservationDetails: TypedDocumentNode<
  SecurityDepositForReservationDetailsQuery,
  SecurityDepositForReservationDetailsQueryVariables
> = gql`
  query securityDepositForReservationDetails($bookingId: Int!) {
    reservationDetails(id: $bookingId) {
      id
      security_deposit {
        ...SecurityDeposit
      }
      poolPrivate {
        id
        country_code
      }
    }
  }
  ${securityDepositFragment}
`;

/**
 * The answer holds no claim, just whether it succeeded and a message.
 */
const submitHostClaim: TypedDocumentNode<SubmitHostClaimMutation, SubmitHostClaimMutationVariables> = gql`
    mutation submitHostClaim($data: HostClaimInput!) {
      submitHostClaim(data: $data) {
        succeeded
        message
      }
    }
  `;

const styles = StyleSheet.create({
  body: { gap: presets[3] },
  question: { gap: presets[1], marginTop: presets[3] },
  // Looks disabled, but says what is missing when pressed.
  incomplete: { opacity: 0.4 },
});
