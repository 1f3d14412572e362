/*
 * Runs the decline of a request as a stack of steps inside one sheet, from a first warning to the
 * listing's score. The steps share one context, through which they close the sheet, refresh the
 * reservation or report a decline. A ref keeps what happened during the visit, and closing the
 * sheet turns it into calls to the opener. Two things can cross this path: the request may stop
 * waiting while the sheet is open, and the answer to a decline may come after it has closed.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { presets, Typography } from 'korvane';
import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle, UserAvatar, useSubmit } from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { showError } from '@/core/toast/showError';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import { EarningsPenalty } from '@/domain/hosting/cancel-steps/EarningsPenalty';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { NoteStep } from '@/domain/hosting/cancel-steps/NoteStep';
import { ReasonStep } from '@/domain/hosting/cancel-steps/ReasonStep';
import type { GuestPass } from '@/domain/passes/passFragments';
import { DeclineFlowContext, type DeclineProps, type DeclineRoutes, useDeclineFlow } from './DeclineFlow';
import { DeclineRequestScore } from './DeclineRequestScore';
import type { HostCancelRequestReservation } from './toHostCancelRequestReservation';
import { LONGEST_DECLINE_NOTE, useDeclineReservation } from './useDeclineReservation';

const Stack = createStackNavigator<DeclineRoutes>();

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** From `toHostCancelRequestReservation`. */
  reservation: HostCancelRequestReservation;
  guestPass?: GuestPass;
  /** Once the sheet has gone, when the request no longer waits. */
  afterChange?: () => void;
  /** Approves the request, and reloads what shows it. */
  onApproveInstead(): void;
  refresh?: () => void;
  /** However it was closed. */
  onClosed?: () => void;
};

/** Leads a host who wants to decline a request through what it means, to a reason and a note for the guest. */
export function HostCancelRequest(props: Props) {
  const { forwardRef, reservation, guestPass, afterChange, onApproveInstead, refresh, onClosed } = props;
  const sheet = useSheetHandle(forwardRef);
  // Kept in a ref because late callbacks read and write it and no rendering depends on it.
  // isRefreshed means the opener needs no further refresh, and hasChanged means it must still hear
  // afterChange.
  const visit = useRef({ isOpen: false, isRefreshed: false, hasChanged: false });

  /** Tells the opener what has changed, once the sheet is closed. The server's answer may come after that. */
  function settle() {
    const { isRefreshed, hasChanged } = visit.current;
    // Cleared before the callbacks run, so the next opening starts anew whatever they do.
    visit.current = { isOpen: false, isRefreshed: false, hasChanged: false };
    // A sheet closed without any decline still refreshes, unless that was done already. Where both
    // are due, the refresh comes first.
    if (!isRefreshed) refresh?.();
    if (hasChanged) afterChange?.();
  }

  /**
   * Closes the sheet if the request no longer waits: the guest took it back, it expired, or it was declined and the
   * answer got lost.
   */
  const leaveWhatIsGone = useEffectEvent(() => {
    // After a successful decline hasChanged is set, so the Declined status that follows does not
    // close the score step. A closed sheet has nothing to leave.
    if (!visit.current.isOpen || visit.current.hasChanged) return;
    // Set before the dismissal, which reads it to decide whether to call afterChange.
    visit.current.hasChanged = true;
    // After a failed attempt to decline, the host has read why already.
    if (!visit.current.isRefreshed) showError('This request is no longer open.');
    sheet.current?.dismiss();
  });
  // The page below may learn of a decline before its sender does.
  const [isDeclining, setDeclining] = useState(false);
  // While a decline is being sent, a status of Declined gives false and the sheet stays. If
  // sending ends without success and the status is still not Pending, this turns true and the
  // sheet closes.
  const isGone = reservation.status !== BookingStatuses.Pending && !isDeclining;
  useEffect(() => {
    if (isGone) leaveWhatIsGone();
  }, [isGone]);

  const flow = {
    reservation,
    guestPass,
    setDeclining,
    dismissSheet: () => sheet.current?.dismiss(),
    onApproveInstead() {
      // Makes the coming dismissal silent: with isRefreshed true and hasChanged false, neither
      // refresh nor afterChange is called, since approving reloads by itself.
      visit.current = { isOpen: false, isRefreshed: true, hasChanged: false };
      sheet.current?.dismiss();
      onApproveInstead();
    },
    deferAfterChangeUntilSheetDismiss() {
      // Drops an earlier refresh, because it showed the state before the decline. After a failed
      // attempt and then a successful one, closing therefore refreshes again and then calls
      // afterChange.
      visit.current = { ...visit.current, isRefreshed: false, hasChanged: true };
      // The sheet was closed while the answer was still on its way. Its dismissal has passed, so
      // the opener is told now.
      if (!visit.current.isOpen) settle();
    },
    refreshReservation() {
      // Also keeps the closing from refreshing again, and from giving a second explanation if the
      // request turns out to be gone.
      visit.current.isRefreshed = true;
      refresh?.();
    },
  };

  return (
    <StepSheet<DeclineRoutes>
      sheetRef={sheet}
      accessibilityLabel="Decline request"
      lastStep="DeclineRequestScore"
      onChange={(index) => {
        // Only ever sets the flag. It is cleared by settling or by approving, not by a negative
        // index.
        if (index >= 0) visit.current.isOpen = true;
      }}
      onDismiss={() => {
        // The opener hears of the refresh and the change before it hears that the sheet has
        // closed.
        settle();
        onClosed?.();
      }}
    >
      <DeclineFlowContext value={flow}>
        <Stack.Navigator {...sheetStackDefaults} initialRouteName="DeclineRequestConfirm">
          <Stack.Screen name="DeclineRequestConfirm" component={DeclineRequestConfirm} />
          <Stack.Screen name="DeclineRequestConsequences" component={DeclineRequestConsequences} />
          <Stack.Screen name="DeclineRequestReason" component={DeclineRequestReason} />
          <Stack.Screen name="DeclineRequestMessage" component={DeclineRequestMessage} />
          <Stack.Screen name="DeclineRequestScore" component={DeclineRequestScore} />
        </Stack.Navigator>
      </DeclineFlowContext>
    </StepSheet>
  );
}

/**
 * The first step. Approving is the primary action here and in the next step, and declining takes
 * the secondary one.
 */
function DeclineRequestConfirm({ navigation }: DeclineProps<'DeclineRequestConfirm'>) {
  const { reservation, dismissSheet, onApproveInstead } = useDeclineFlow();
  const { user } = reservation;

  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="close"
      onLeftPress={dismissSheet}
      title={`Are you sure you want to decline ${user.firstname}'s request?`}
      content={
        <View style={styles.content}>
          <LagunexSvg icon="RequestDecline" />
          <Typography variant="body" weight="regular" size="base" color="text-secondary" style={styles.words}>
            Declining means this guest has to start over — searching, messaging, and waiting again. Most
            guests don't re-request after a decline.
          </Typography>
        </View>
      }
      footerProps={{
        primaryActionLabel: 'Approve instead',
        primaryAction: onApproveInstead,
        secondaryActionLabel: 'Decline anyways',
        secondaryAction: () => navigation.navigate('DeclineRequestConsequences'),
      }}
    />
  );
}

/**
 * The second step, showing what a decline costs. Its left button has no handler of its own, unlike
 * the close button of the first step.
 */
function DeclineRequestConsequences({ navigation }: DeclineProps<'DeclineRequestConsequences'>) {
  const { reservation, tracked, onApproveInstead } = useDeclineFlow();

  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="PiggySad" width={110} height={90} />}
      leftButtonType="left"
      title="What happens when you decline"
      content={
        <>
          <EarningsPenalty title="You will lose out on earnings." reservation={reservation} />
          <InfoText
            graphic={<LagunexSvg icon="PenaltySearch" />}
            title="Your listing gets affected in search."
            description="To ensure guests can feel confident before sending requests, hosts with high decline rates are shown less often."
          />
          <InfoText
            graphic={<LagunexSvg icon="PenaltyRepeat" />}
            title="Repeat offense penalty."
            description="Hosts with a repeated pattern of declines may be subject to suspension or removal from the platform."
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Approve instead',
        primaryAction: onApproveInstead,
        secondaryActionLabel: 'Continue with declining',
        secondaryAction() {
          // Reported on the press, before any reason is chosen, so it counts hosts who go on and
          // not requests that are declined.
          SegmentService.client?.hostPressedContinueDecline(tracked);
          navigation.navigate('DeclineRequestReason');
        },
      }}
    />
  );
}

/**
 * Passes the whole reason on, although analytics gets only its label.
 */
function DeclineRequestReason({ navigation }: DeclineProps<'DeclineRequestReason'>) {
  const { tracked } = useDeclineFlow();

  return (
    <ReasonStep
      title="What's your reason for declining?"
      reasons={hostDeclineReservationReasons}
      onNext={(selectedReason) => {
        const reasonSelected = selectedReason.label;
        SegmentService.client?.hostSelectedDeclineReason({ ...tracked, reasonSelected });
        navigation.navigate('DeclineRequestMessage', { selectedReason });
      }}
    />
  );
}

/**
 * Sends the decline. The step keeps its note when sending fails, so the host can press again
 * without retyping.
 */
function DeclineRequestMessage({ navigation, route }: DeclineProps<'DeclineRequestMessage'>) {
  const { reservation, tracked, dismissSheet, ...flow } = useDeclineFlow();
  const { user } = reservation;
  // Confirming needs more than white space: ' ' trims to '' and leaves the button disabled. The
  // note itself is handed on as typed.
  const [note, setNote] = useState('');
  const decline = useDeclineReservation(tracked);

  const [submit, isSending] = useSubmit(async (isInFront) => {
    // Has to precede the call, since the reservation's status can change before the answer
    // arrives.
    flow.setDeclining(true);
    const isDeclined = await decline(route.params.selectedReason.label, note);
    // Lowered on success and on failure alike. What follows runs before React's effects do, so the
    // visit is up to date when the sheet decides whether to close.
    flow.setDeclining(false);
    // The request may have expired, or been taken back.
    if (!isDeclined) return flow.refreshReservation();
    flow.deferAfterChangeUntilSheetDismiss();
    // If the host has left this step meanwhile, the score is not pushed over whatever is in front.
    if (isInFront()) navigation.navigate('DeclineRequestScore');
    else dismissSheet();
  });

  return (
    <NoteStep
      guest={user}
      leftButtonType="left"
      title={`Last step - getting declined isn't fun. Leave a courtesy note for ${user.firstname}`}
      note={note}
      onChangeNote={setNote}
      field={{
        maxLength: LONGEST_DECLINE_NOTE,
        inputStyle: { height: 200 },
        placeholder: `Let ${user.firstname} know why you can't host them`,
      }}
      infoLabel="Declining is permanent and you will not be able to recover this reservation."
      confirmLabel="Confirm decline"
      canConfirm={note.trim() !== ''}
      onConfirm={submit}
      isSending={isSending}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: presets[4] },
  words: { textAlign: 'center' },
});
