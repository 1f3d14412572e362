/*
 * Shows the amount that concerns the viewer, with a foldable receipt and a note on any pass
 * involved. The pricing summary is computed by the caller; here it is formatted in the currency of
 * the listing's country. Role and status decide what appears: attendees get no amount, and an
 * expired request gets neither switch nor receipt. A sold membership and a booking paid with a
 * pass are drawn by separate rows that exclude each other. Opening the receipt is tracked for
 * hosts.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapse } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { DiscountType } from '@/core/enums/booking';
import { Localization } from '@/core/localization/Localization';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { MembershipUpsoldRow } from '@/domain/passes/booking/MembershipUpsoldRow';
import { PassPill } from '@/domain/passes/booking/PassPill';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { makeStatusChecker } from '@/screens/App/reservations/reservation-details/makeStatusChecker';

type Props = Pick<
  Reservation,
  'id' | 'status' | 'poolPrivate' | 'guest_pass_id' | 'reservation_price_total' | 'paymentBreakdown'
> & {
  /**
   * The whole reservation is needed besides the picked fields, since the pass check and the
   * membership row take it as one object.
   */
  reservation: Reservation;
  isHost: boolean;
  /** Somebody whom the booker invited, and whom the amount does not concern. */
  isAttendee: boolean;
  pricingSummary: Pick<
    PricingSummaryResult,
    'sections' | 'hostEarnings' | 'guestTotal' | 'loading' | 'reservationDiscounts'
  >;
  guestPass?: GuestPass | null;
  guestPassName?: string | null;
  hasToAcceptChanges?: boolean;
};

/** What the guest pays or the host earns, and the receipt behind it. */
export function ReservationDetailsPriceBreakdown({
  reservation,
  isHost,
  isAttendee,
  pricingSummary,
  paymentBreakdown,
  guestPass,
  guestPassName,
  hasToAcceptChanges,
  ...booking
}: Props) {
  // Stands above the early return, as hooks must run in the same order on every render.
  const [isVisible, setIsVisible] = useState(false);
  const { sections, hostEarnings, guestTotal, loading, reservationDiscounts } = pricingSummary;
  // Draws nothing until the summary is there, rather than an amount that would change a moment
  // later.
  if (loading || !sections) return null;

  const { country_code } = booking.poolPrivate;
  const isExpired = makeStatusChecker(booking.status)('EXPIRED');
  const amount = Localization(country_code).formatCurrency(isHost ? hostEarnings : guestTotal, {
    showZeroCents: true,
  });

  // Ends as the pass itself or as a falsy value. A pass sold along with this booking is ruled out
  // first, because the membership row speaks of it instead. Then the service must count the
  // booking as paid by pass, and the pass must be present.
  const payingPass =
    !reservation.upsold_pass_id && ReservationService.isBookedWithPass(reservation) && reservation.guestPass;

  // Called from two places, the switch and `PriceSummary`, so the check for a host sits in here
  // and not at the callers.
  const trackOpening = () => {
    if (!isHost) return;
    SegmentService.client?.hostPressedSeeBreakdownFromReservationPage({
      bookingId: Number(booking.id),
      ...getBookingPassTrackingAttributes(booking, guestPass),
    });
  };
  const toggle = () => {
    // Reads the state from before the change: folded now means that this press opens the receipt.
    // Closing sends no event.
    if (!isVisible) trackOpening();
    setIsVisible(!isVisible);
  };

  // Attendees have no switch, so for them the receipt stays folded as it began. An expired request
  // shows a literal $0 whatever the summary says. A host is handed an empty list of discounts,
  // which keeps the guest's savings off the host's page.
  return (
    <View>
      {!isAttendee && (
        <View style={styles.row}>
          <Text weight="semibold">{isExpired ? '$0' : amount}</Text>
          {!isExpired && (
            <Touchable
              role="switch"
              aria-checked={isVisible}
              aria-label={`${isVisible ? 'hide' : 'show'} breakdown`}
              drawnHeight={PRICE_HEIGHT}
              onPress={toggle}
              style={styles.pill}
            >
              <Text preset="subheadline" weight="semibold" color="blue">
                {isVisible ? 'Hide' : 'See'} receipt
              </Text>
            </Touchable>
          )}
        </View>
      )}
      {!!reservation.upsold_pass_id && isHost && (
        <View style={styles.below}>
          <MembershipUpsoldRow reservation={reservation} hasToAcceptChanges={hasToAcceptChanges} />
        </View>
      )}
      {payingPass && (
        <View style={styles.below}>
          <BookedWithPass
            hoursLeft={payingPass.hours_left}
            passName={guestPassName}
            discounts={isHost ? [] : reservationDiscounts}
            countryCode={country_code}
          />
        </View>
      )}
      {!isExpired && (
        <Collapse isVisible={isVisible}>
          <View style={styles.below}>
            <PriceSummary
              isCondensed
              sections={sections}
              isHost={isHost}
              paymentBreakdown={paymentBreakdown}
              customOpenPriceBreakdownSheet={trackOpening}
            />
          </View>
        </Collapse>
      )}
    </View>
  );
}

/** The height of the line with the amount. */
export const PRICE_HEIGHT = 36;

type BookedWithPassProps = {
  hoursLeft: number;
  passName?: string | null;
  /** Only what the pass has saved is shown. */
  discounts: PricingSummaryResult['reservationDiscounts'];
  countryCode: string;
};

/**
 * Marks a pass without an hour limit. Such a pass is called by its name if it has one; with 5
 * hours left, or without a name, the text reads "Booked with Pass".
 */
const UNLIMITED = -1;

function BookedWithPass({ hoursLeft, passName, discounts, countryCode }: BookedWithPassProps) {
  // Counts one type of discount, and a missing amount as zero: 12 and null of that type beside 5
  // of another make 12. A sum of zero leaves the line about savings out.
  const savings = discounts
    .filter(({ discount_type }) => discount_type === DiscountType.MEMBERSHIP_UPSELL)
    .reduce((sum, { amount }) => sum + (amount ?? 0), 0);
  return (
    <PassPill>
      <Text preset="caption" weight="semibold" style={styles.words}>
        Booked with {(hoursLeft === UNLIMITED && passName) || 'Pass'}
      </Text>
      {savings > 0 && (
        <Text preset="caption" color="text-accent" style={styles.savings}>
          You saved {Localization(countryCode).formatCurrency(savings, { showZeroCents: true })}!
        </Text>
      )}
    </PassPill>
  );
}

/**
 * `PRICE_HEIGHT` is read while the module loads, so it has to be declared above this call. The
 * pill and its `drawnHeight` share it and must agree.
 */
const styles = StyleSheet.create({
  // Not a gap: while it is folded, the receipt would leave one.
  below: { paddingTop: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  pill: {
    justifyContent: 'center',
    minHeight: PRICE_HEIGHT,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  words: { flexShrink: 1 },
  savings: { flex: 1, textAlign: 'right' },
});
