/*
 * Leads a host through a stack of steps in a sheet, from the offer to reschedule up to the note
 * that cancels the booking. One flow object, built from the reservation and the caller's
 * callbacks, reaches the steps through context, while the chosen reason travels as a route
 * parameter. Whether the booking can be rescheduled decides the first step: TryRescheduling and
 * RescheduleInstead lead to CancellationNotice, which is otherwise the start. From there the path
 * runs through CancellationReason, for some reasons through ContactGuest, to LeaveANote, where the
 * booking is cancelled. The steps here leave the booking as it is; they move on, close the sheet
 * or hand over to a callback.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle, UserAvatar } from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { CentredText } from '@/components/text/CentredText';
import { formatRelativeTime } from '@/components/utils/time/formatRelativeTime';
import { readSql } from '@/components/utils/time/readTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { bookingCancelReasons } from '@/domain/bookings/reasons/cancelReasons';
import { EarningsPenalty } from '@/domain/hosting/cancel-steps/EarningsPenalty';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { ReasonStep } from '@/domain/hosting/cancel-steps/ReasonStep';
import type { GuestPass } from '@/domain/passes/passFragments';
import { countGuests } from '@/domain/reservations/countGuests';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import {
  HostCancelFlowContext,
  type HostCancelProps,
  type HostCancelRoutes,
  useHostCancelFlow,
} from './HostCancelFlow';
import { LeaveANote } from './LeaveANote';

/**
 * Made once, outside the component. A navigator created during rendering would be a new component
 * type each time, so React would mount it afresh and the host would lose the step they had
 * reached.
 */
const Stack = createStackNavigator<HostCancelRoutes>();

type Props = {
  forwardRef: Ref<SheetHandle>;
  reservation: Reservation;
  /**
   * Passed on through the flow as it comes, so undefined and null reach the context unchanged.
   */
  guestPass?: GuestPass | null;
  /**
   * Runs after the sheet has been told to close, with the booking uncancelled. The same holds for
   * onContactGuest.
   */
  onReschedule(): void;
  onContactGuest(): void;
  /** Called when the booking is cancelled, just before the sheet closes. */
  onDismiss(): void;
};

/** Shows a host who wants to cancel what would serve the guest better, and then asks for a reason and a note. */
export function HostCancelReservation({ forwardRef, reservation, guestPass, ...actions }: Props) {
  const sheet = useSheetHandle(forwardRef);
  // Does nothing while there is no mounted sheet behind the handle.
  const close = () => sheet.current?.dismiss();
  // Without a pool id there is nothing to reschedule to. An id of null, for example, gives false:
  // the sheet then opens at CancellationNotice, and the two rescheduling steps are never reached.
  const mayReschedule = !!reservation.poolPrivate.id;

  // Built anew on each render, so the steps call the callbacks of the latest render, and each
  // render gives the context a new value. The steps also read `tracked` from useHostCancelFlow,
  // which is not among the values set here.
  const flow = {
    reservation,
    mayReschedule,
    guestPass,
    close,
    // Tells the caller first and closes second, as onDismiss promises. The plain close leaves
    // onDismiss uncalled, so a step that is left without cancelling must use that one, or the
    // caller would take the booking for cancelled.
    closeAfterCancel() {
      actions.onDismiss();
      close();
    },
    // The sheet is told to close before the caller takes over, so whatever the caller opens does
    // not have to start from beneath a sheet that nobody has dismissed.
    reschedule() {
      close();
      actions.onReschedule();
    },
    contact() {
      close();
      actions.onContactGuest();
    },
  };

  // The provider wraps the navigator because the screens are given as components and receive just
  // navigation and route; everything else they must read from the context. The initial route
  // counts when the navigator mounts, so a later change of mayReschedule does not move a host who
  // is already on a step.
  return (
    <StepSheet<HostCancelRoutes> sheetRef={sheet} accessibilityLabel="Cancel Reservation">
      <HostCancelFlowContext value={flow}>
        <Stack.Navigator
          {...sheetStackDefaults}
          initialRouteName={mayReschedule ? 'TryRescheduling' : 'CancellationNotice'}
        >
          <Stack.Screen name="TryRescheduling" component={TryRescheduling} />
          <Stack.Screen name="RescheduleInstead" component={RescheduleInstead} />
          <Stack.Screen name="CancellationNotice" component={CancellationNotice} />
          <Stack.Screen name="CancellationReason" component={CancellationReason} />
          <Stack.Screen name="ContactGuest" component={ContactGuest} />
          <Stack.Screen name="LeaveANote" component={LeaveANote} />
        </Stack.Navigator>
      </HostCancelFlowContext>
    </StepSheet>
  );
}

/**
 * As the first step it has nothing beneath it in the stack, so its left button closes the sheet
 * instead of going back.
 */
function TryRescheduling({ navigation }: HostCancelProps<'TryRescheduling'>) {
  const { close, reschedule, tracked } = useHostCancelFlow();

  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="Reschedule" />}
      leftButtonType="left"
      onLeftPress={close}
      title={'Did you know you can\nreschedule?'}
      content={
        <>
          <InfoText
            title="No penalties"
            description="Unlike cancellations, you won't be penalized for rescheduling a reservation."
          />
          <InfoText
            title="Happier guests"
            description="Cancellations make guests quit on Lagunex.  Rescheduling is much better, especially if you offer a courtesy discount."
          />
          <InfoText
            title="Easy to make changes"
            description="Simply select a new date or time and submit a request.  Your guest will have 24 hours or up to the booking start time to respond."
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Try rescheduling',
        primaryAction: reschedule,
        secondaryActionLabel: 'I need to cancel',
        // Reports that the host goes on with cancelling, then moves on. CancellationNotice leaves
        // the event out for hosts who came this way, so dropping it here would lose it for every
        // booking that can be rescheduled. Without an analytics client the event is skipped and
        // the step still changes.
        secondaryAction() {
          SegmentService.client?.hostPressedToContinueCancellation(tracked);
          navigation.navigate('RescheduleInstead');
        },
      }}
    />
  );
}

/** Whom a cancellation would let down. */
function RescheduleInstead({ navigation }: HostCancelProps<'RescheduleInstead'>) {
  // Reached from TryRescheduling, which opens just when mayReschedule is true, so reschedule is
  // offered here without another check.
  const { reservation, close, reschedule } = useHostCancelFlow();
  const { user, start_datetime_utc } = reservation;

  // The third argument of pluralize puts the number in front of the word: a count of 1 reads "1
  // guest" and 3 reads "3 guests". The start is a string, which readSql has to parse before it can
  // be put in relative words.
  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="close"
      onLeftPress={close}
      title={"Cancellations are deflating,\nyou'll be disrupting plans for"}
      content={
        <>
          <View style={styles.columns}>
            <View style={styles.column}>
              <LagunexSvg icon="VisitGuests" />
              <Text weight="bold">{pluralize('guest', countGuests(reservation), true)}</Text>
            </View>
            <View style={styles.column}>
              <LagunexSvg icon="VisitDay" />
              <Text weight="bold">{formatRelativeTime(readSql(start_datetime_utc), { isLong: true })}</Text>
            </View>
          </View>
          <CentredText>
            Rescheduling is a great alternative, and you won't be penalized for finding a better time. Let's
            make sure {user.firstname} can still have a great experience!
          </CentredText>
        </>
      }
      footerProps={{
        primaryActionLabel: 'Reschedule, instead',
        primaryAction: reschedule,
        secondaryActionLabel: 'I need to cancel',
        // Sends no event, since the press on the step before has already been reported.
        secondaryAction: () => navigation.navigate('CancellationNotice'),
      }}
    />
  );
}

/**
 * Both paths meet here. After RescheduleInstead the left button goes back and the main button
 * reschedules; as the first step there is nothing to go back to, so the left button closes the
 * sheet and the main button gets no action.
 */
function CancellationNotice({ navigation }: HostCancelProps<'CancellationNotice'>) {
  const { reservation, mayReschedule, close, reschedule, tracked } = useHostCancelFlow();

  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="VisitCancelled" />}
      leftButtonType={mayReschedule ? 'left' : 'close'}
      onLeftPress={mayReschedule ? navigation.goBack : close}
      title="You may be penalized for this cancellation."
      content={
        <>
          <EarningsPenalty title="Financial penalty" reservation={reservation} />
          <InfoText
            graphic={<LagunexSvg icon="PenaltySearch" />}
            title="Search penalty"
            description="To protect guests, we make listings with high cancellation rates harder to find in search."
          />
          <InfoText
            graphic={<LagunexSvg icon="PenaltyRepeat" />}
            title="Repeat offense penalty"
            description="Hosts with a repeated pattern of cancellations may be subject to suspension or removal from the platform."
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Avoid penalties and reschedule',
        primaryAction: mayReschedule ? reschedule : undefined,
        secondaryActionLabel: 'I need to cancel',
        secondaryAction() {
          // Otherwise the first step has told it.
          if (!mayReschedule) SegmentService.client?.hostPressedToContinueCancellation(tracked);
          navigation.navigate('CancellationReason');
        },
      }}
    />
  );
}

/**
 * Asks for the reason and carries its label forward as a route parameter, not in the shared flow.
 * Going back and choosing another reason therefore passes on the new one, with nothing to reset.
 */
function CancellationReason({ navigation }: HostCancelProps<'CancellationReason'>) {
  const { tracked } = useHostCancelFlow();

  return (
    <ReasonStep
      title="What's your reason for canceling?"
      reasons={bookingCancelReasons.host}
      randomizeReasons
      onNext={({ label, askingToCancel }) => {
        // The label does more than show the reason: it is reported here, and LeaveANote sends it
        // as cancel_reason. Rewording a label changes both.
        SegmentService.client?.hostSelectedCancellationReason({ ...tracked, reasonSelected: label });
        // A reason marked askingToCancel takes the detour through ContactGuest; the others go
        // straight to the note. Both routes need selectedReason, because LeaveANote reads it from
        // its parameters.
        navigation.navigate(askingToCancel ? 'ContactGuest' : 'LeaveANote', { selectedReason: label });
      }}
    />
  );
}

/**
 * Offers a way out in which the guest cancels instead. Contacting the guest closes the sheet with
 * the booking still standing and the chosen reason forgotten.
 */
function ContactGuest({ navigation, route }: HostCancelProps<'ContactGuest'>) {
  const { reservation, close, contact } = useHostCancelFlow();
  const { user } = reservation;

  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="close"
      onLeftPress={close}
      title={`Ask ${user.firstname} to cancel this reservation`}
      content={
        <CentredText color="secondary">
          If your guest is unable to commit to this booking, ask them to cancel to avoid being penalized.
        </CentredText>
      }
      footerProps={{
        primaryActionLabel: 'Contact your guest',
        primaryAction: contact,
        secondaryActionLabel: 'Cancel anyways',
        // Hands the parameters on untouched, so the reason chosen two steps earlier reaches
        // LeaveANote.
        secondaryAction: () => navigation.navigate('LeaveANote', route.params),
      }}
    />
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: presets[2] },
  column: { alignItems: 'center', gap: presets[2] },
});
