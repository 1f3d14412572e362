/*
 * Shows a member's page: who they are, the terms of their pass, how they have used it, and a
 * footer for canceling. The holder from the route first goes through useCurrentHolder, and every
 * part of the page, the cancellation sheet included, is given the result. The sheet is mounted
 * along with the page and stays out of sight until the footer's button presents it through a ref.
 */
import { colors, presets, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Divider, LagunexSvg, ScreenLayout, type SheetHandle } from '@/components';
import { WaveFooter } from '@/components/frames/WaveFooter';
import { NoticeText } from '@/components/text/StepNotice';
import type { GuestPassState } from '@/core/enums/passes';
import type { ScreenProps } from '@/core/navigation/routes';
import { MembershipStatusCard } from '@/domain/passes/guest-pass/MembershipStatusCard';
import { getPassPhase, isSetToRenew } from '@/domain/passes/guest-pass/passStates';
import { explainNoCancellation } from '@/domain/passes/holders/getCancellationTerms';
import { useCurrentHolder } from '@/domain/passes/holders/useCurrentHolder';
import { DetailsRow } from '@/domain/passes/host/DetailsRow';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';
import { formatPeriod, HostMembershipHolderRow } from './HostMembershipHolderRow';
import { MembershipCancellationSheet } from './MembershipCancellationSheet';

/**
 * Merges this screen's parameters into the shared route types, so that the compiler checks both
 * the navigate call in the row and the props here.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipMemberSummary: { member: PassHolder };
  }
}

/** One member, their pass, and what they have made of it. */
export function MembershipMemberSummaryScreen({ route }: ScreenProps<'MembershipMemberSummary'>) {
  // The route holds the member as they were when their row was pressed. Reading from the hook
  // instead lets the page follow changes made while it is open, such as a visit being called off.
  const member = useCurrentHolder(route.params.member);
  const { guestPass } = member;
  // hostCanCancel decides whether the button to cancel is there. The counts may be missing, and
  // the rows below then show 0.
  const { completedBookings, completedHours, upcomingBookings, hostCanCancel } = guestPass.bookingStats;
  // A sentence on why the pass cannot be canceled now, for instance because bookings are still to
  // come. When there is neither a sentence nor leave to cancel, the footer is not drawn at all.
  const noCancellation = explainNoCancellation(guestPass);
  const cancellationSheet = useRef<SheetHandle>(null);

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Member details"
      addHorizontalSpacing
      footer={
        (hostCanCancel || noCancellation) && (
          <WaveFooter>
            {hostCanCancel && (
              <Button
                preset="fullWidthGhost"
                text="Cancel Pass"
                textStyle={styles.grave}
                onPress={() => cancellationSheet.current?.present()}
              />
            )}
            {noCancellation && <NoticeText>{noCancellation}</NoticeText>}
          </WaveFooter>
        )
      }
    >
      <HostMembershipHolderRow member={member} isSummary />
      <Divider style={styles.divider} />
      <PassDetails guestPass={guestPass} />
      <Divider style={styles.divider} />
      <View style={styles.section}>
        <Text role="heading" preset="headline">
          Usage
        </Text>
        <DetailsRow label="Completed bookings" value={String(completedBookings ?? 0)} />
        <DetailsRow label="Hours booked" value={String(completedHours ?? 0)} />
        <DetailsRow label="Upcoming bookings" value={String(upcomingBookings ?? 0)} />
      </View>

      <MembershipCancellationSheet sheetRef={cancellationSheet} holder={member} />
    </ScreenLayout>
  );
}

/**
 * Only a renewAvailable of exactly false marks the membership as discontinued, so a missing value
 * does not. When the state has no entry in the table, the period and the warning are left out, and
 * the status card, type and price are still drawn.
 */
function PassDetails({ guestPass }: { guestPass: GuestPass }) {
  const { state, pass, priceNoFees, renewAvailable } = guestPass;
  // The server may send a state that this app does not know yet.
  const details: (typeof MEMBER_STATE_DETAILS)[GuestPassState] | undefined = MEMBER_STATE_DETAILS[state];

  // The line about not renewing needs two things: the pass is not set to renew, and it is not over
  // yet. For a pass that has ended it would speak of an expiry still to come.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" preset="headline">
          Pass details
        </Text>
        <MembershipStatusCard isManage status={state} membershipDiscontinued={renewAvailable === false} />
      </View>
      <DetailsRow label="Pass type" value={`${pass.hoursPerMonth} hours/mo`} />
      <DetailsRow label="Price" value={`${formatPassAmount(guestPass, priceNoFees)} per month`} />
      {details?.hasPeriod && (
        <View style={styles.period}>
          <DetailsRow label="Active period" value={formatPeriod(guestPass)} />
          {!isSetToRenew(guestPass) && getPassPhase(guestPass) !== 'over' && (
            <Text preset="subheadline-small" color="tertiary">
              This Pass will not renew automatically once it expires
            </Text>
          )}
        </View>
      )}
      {!!details?.warning && (
        <View style={styles.warning}>
          <LagunexSvg icon="AlertOutlined" width={22} height={22} color={colors['red-500']} />
          <Text preset="subheadline" style={styles.warningText}>
            {details.warning}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * hasPeriod lets the active dates show. A state without a warning draws no alert row.
 */
type Details = { hasPeriod: boolean; warning?: string };

/**
 * For passes that failed to start or to renew: their page gives a warning in place of dates.
 */
const BROKEN = { hasPeriod: false };
/**
 * Canceled passes belong here too, because they can run on until their end date. The Record type
 * of the table makes the compiler ask for a new entry whenever GuestPassState gains a member.
 */
const RUNNING = { hasPeriod: true };

/** What a member's page says of their pass in each state. */
const MEMBER_STATE_DETAILS: Record<GuestPassState, Details> = {
  ACTIVATION_FAILED: { ...BROKEN, warning: "Pass couldn't be activated" },
  PAYMENT_FAILED: { ...BROKEN, warning: "Pass couldn't be activated due to payment failure" },
  RENEWAL_FAILED: { ...BROKEN, warning: 'There was an issue renewing this Pass' },
  CANCELED: RUNNING,
  PENDING: RUNNING,
  PAID: RUNNING,
  RENEWED: RUNNING,
};

/**
 * The flex on warningText makes a long warning wrap beside its icon instead of running past the
 * edge.
 */
const styles = StyleSheet.create({
  divider: { marginVertical: presets[4] },
  section: { gap: presets[3] },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
  },
  period: { gap: presets[1] },
  warning: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  warningText: { flex: 1 },
  grave: { color: colors['text-danger'] },
});
