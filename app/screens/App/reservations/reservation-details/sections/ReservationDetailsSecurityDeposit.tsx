/*
 * Shows a host the deposit held for a stay, what has become of it, and a button to claim it while
 * that is possible. `describeDeposit` supplies the label, colour and words of the state, and
 * `readClaimTime` works out the period from the end of the stay and its latest change. Times are
 * compared as UTC milliseconds and turned to a time zone only when the deadline is written.
 */
import { millisecondsInDay } from 'date-fns/constants';
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, moderateScale, useAppNavigation } from '@/components';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { readIso, readSql } from '@/components/utils/time/readTime';
import { writeDeadline } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { type Deposit, describeDeposit } from './describeDeposit';

/**
 * Picks just the fields that are read, so a caller can pass a small object. A null deposit draws
 * nothing.
 */
type Props = {
  reservation: Pick<Reservation, 'id' | 'end_datetime_utc'> & {
    poolPrivate: Pick<Reservation['poolPrivate'], 'id' | 'country_code' | 'time_zone'>;
    security_deposit: Deposit | null;
    last_change_request?: Pick<LastChange, 'created_at' | 'end_datetime'> | null;
  };
};
type LastChange = NonNullable<Reservation['last_change_request']>;

/** For the host: the deposit held, what became of it, and the way to claim it. */
export function ReservationDetailsSecurityDeposit({ reservation }: Props) {
  const { id, poolPrivate, security_deposit: deposit } = reservation;
  const navigation = useAppNavigation();
  // Both hooks come before the early return, so their order holds when a deposit appears later.
  const deviceZone = useTimeZone();
  if (!deposit) return null;

  // Deposits are kept in cents and the formatter takes whole units: 15000 becomes 150.
  const formatCents = (cents: number) => Localization(poolPrivate.country_code).formatCurrency(cents / 100);
  // Can be empty, in which case the amount stands without a pill or a description.
  const state = describeDeposit(deposit, formatCents);
  const { hasEnded, hasPartRefund, deadline } = readClaimTime(reservation);
  // The deadline itself is still in time.
  const isInTime = Date.now() <= deadline;
  // Only the latest refund is known, and an earlier one may have moved the end, too. Then the marketplace has the say.
  const mayClaim = deposit.status === 'open' && hasEnded && (isInTime || hasPartRefund);

  // Reports the press first, then opens the claim. The ids stay text for the route, and just the
  // event takes a number.
  const fileClaim = () => {
    SegmentService.client?.hostPressedFileSDClaim({ bookingId: id, listingId: Number(poolPrivate.id) });
    navigation.navigate('SecurityDepositClaim', { listingId: poolPrivate.id, reservationId: id });
  };

  // The deadline is shown only while it lies ahead; a late claim that a refund keeps open has the
  // button alone. The date given to `writeDeadline` is a sample of the layout, not a value: a real
  // one reads "Jun 05, 07:00 PM".
  return (
    <View style={styles.panel}>
      <View style={styles.amount}>
        <Text preset="subheadline" weight="semibold">
          Amount held
        </Text>
        <Text color="secondary">{formatCents(deposit.amount_minor)}</Text>
      </View>
      {state && (
        <>
          <View style={[styles.pill, { backgroundColor: state.color }]}>
            <Text preset="caption" weight="bold" color="white">
              {state.pill.toUpperCase()}
            </Text>
          </View>
          <Text preset="subheadline" color="secondary">
            {state.description}
          </Text>
        </>
      )}
      {mayClaim && (
        <>
          {isInTime && (
            <View style={styles.deadline}>
              <LagunexSvg icon="Hourglass" color={colors['text-secondary']} width={ICON} height={ICON} />
              <Text preset="caption" color="secondary">
                You have until{' '}
                {writeDeadline(deadline, 'Jul 04, 09:05 AM', poolPrivate.time_zone, deviceZone)} to submit a
                claim
              </Text>
            </View>
          )}
          <Button preset="fullWidthInverse" text="File a claim" onPress={fileClaim} />
        </>
      )}
    </View>
  );
}

/** A deposit can be claimed for a day after the stay. A later refund of some hours moves its end, but not this time. */
function readClaimTime({ end_datetime_utc, last_change_request: change }: Props['reservation']) {
  // The end of the stay comes as SQL text and the change request in ISO form, hence the two
  // readers.
  const end = readSql(end_datetime_utc);
  // Without a former end both ends are equal, and the deadline is a day after the stay whichever
  // branch is taken below.
  const formerEnd = change?.end_datetime ? readIso(change.end_datetime) : end;
  // The time of the change tells its kind. One made at 01:00 after an end at 23:00 refunds hours
  // already past, so the day runs from 23:00. One made at 19:00 moved the end while the stay was
  // on, so the day runs from the new end.
  const hasPartRefund = readIso(change?.created_at) >= formerEnd;
  // `hasEnded` goes by the present end, even where the deadline goes by the former one.
  return {
    hasEnded: end <= Date.now(),
    hasPartRefund,
    deadline: (hasPartRefund ? formerEnd : end) + millisecondsInDay,
  };
}

const ICON = moderateScale(16);

const styles = StyleSheet.create({
  panel: { gap: presets[2] },
  amount: { gap: presets[1] },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: moderateScale(8),
  },
  deadline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[1],
    marginTop: presets[2],
  },
});
