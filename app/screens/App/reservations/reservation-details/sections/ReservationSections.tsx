/*
 * Puts together the body of a reservation's page from blocks that are first built as constants and
 * then placed in an order that depends on how near the stay is. The plan's flags decide which
 * blocks appear, the actions supply the handlers, and the context tells which side is looking. One
 * pricing summary is loaded here and feeds both the price block and the cancellation policy. A
 * small row component at the end serves the refund and support links, and can explain why it is of
 * no use at the moment.
 */
import { colors, Icon, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LoadFailure,
  Popover,
  type PopoverHandle,
  type SheetHandle,
  SkeletonLoader,
  verticalSpacing,
} from '@/components';
import { useIsBlockedBy } from '@/domain/account/useIsBlockedBy';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { REFUND_TIME } from '@/domain/reservations/cancellation/findRefundProblem';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';
import { getOpenOffer } from '@/domain/reservations/specialOffer';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { ReservationDetailsGuestCancelButton } from '@/screens/App/cancellation/ReservationDetailsGuestCancelButton';
import { ReservationDetailsAmenities } from '@/screens/App/reservations/reservation-details/amenities/ReservationDetailsAmenities';
import { describeWholeRefund } from '@/screens/App/reservations/reservation-details/cancelled/describeWholeRefund';
import { describeOwnDeposit } from '@/screens/App/reservations/reservation-details/describeOwnDeposit';
import { ReservationDetailsDetailsPanel } from '@/screens/App/reservations/reservation-details/details-panel/ReservationDetailsDetailsPanel';
import { ReservationDetailsReadGuide } from '@/screens/App/reservations/reservation-details/guide/ReservationDetailsReadGuide';
import { ReservationDetailsInviteFriends } from '@/screens/App/reservations/reservation-details/invite/ReservationDetailsInviteFriends';
import type { planDetails } from '@/screens/App/reservations/reservation-details/planDetails';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import type { useReservationActions } from '@/screens/App/reservations/reservation-details/useReservationActions';
import { ReservationServices } from '@/screens/App/reservations/services/ReservationServices';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { CancellationPolicy } from './CancellationPolicy';
import { ReservationDetailsArrival } from './ReservationDetailsArrival';
import { ReservationDetailsMap } from './ReservationDetailsMap';
import { PRICE_HEIGHT, ReservationDetailsPriceBreakdown } from './ReservationDetailsPriceBreakdown';
import { ReservationDetailsSecurityDeposit } from './ReservationDetailsSecurityDeposit';
import { ReservationDetailsUserPanel } from './ReservationDetailsUserPanel';
import { Section } from './Section';

type Props = {
  reservation: Reservation;
  arrival?: ArrivalDetails;
  /**
   * Taken from the function's own return type, so a flag added to `planDetails` is known here
   * without a second declaration.
   */
  plan: ReturnType<typeof planDetails>;
  actions: ReturnType<typeof useReservationActions>;
  isPartnership: boolean;
  /**
   * Passed through to the user panel, which opens the review if the stay can be rated.
   */
  goToReview: boolean;
  onCancel(): void;
  /**
   * The caller owns this ref. It is only handed on to the invite block, so nothing here attaches
   * to it while that block is hidden.
   */
  inviteSheet: RefObject<SheetHandle | null>;
  /** Called after each invitation that was sent. */
  onInvited(): void;
};

/** Everything there is to know of a booking, its own facts first. `planDetails` says who sees what, and when. */
export function ReservationSections({
  reservation,
  arrival,
  plan,
  actions,
  isPartnership,
  goToReview,
  onCancel,
  inviteSheet,
  onInvited,
}: Props) {
  const { isHost, guestPass, afterChange } = useReservationContext();
  // `isAttendee` reaches far below: it can skip the pricing request, it silences the price block's
  // failure and loading states, and it takes away the message button and the further amenities on
  // offer.
  const { isPrime, isAttendee, showInvite } = usePostBookingInvite({ reservation, isHost });
  const { openZendesk } = useZendesk();
  const listing = reservation.poolPrivate;
  // Without a listing id there is no map, no arrival block, no policy and no way to make changes.
  // The remaining blocks don't depend on it.
  const isListed = !!listing.id;
  // Being blocked by the listing's user only takes away the option to make changes. The rest of
  // the page stays as it is.
  const isBlocked = useIsBlockedBy(listing.user.id);
  // The price of an open special offer goes along as the custom price, and is undefined where no
  // offer is open. The result is used twice below, so a retry in the price block also renews what
  // the policy is given.
  const pricingSummary = usePricingSummary({
    bookingId: reservation.id,
    forDisplayOnly: true,
    includeDisplaySections: true,
    listingTimezone: listing.time_zone,
    isEdit: true,
    isHost,
    customPrice: getOpenOffer(reservation)?.special_offer_price,
    keepsLast: true,
    refreshKey: reservation,
    // What it cost is the booker's affair. That a pass paid for it is for all to know.
    skip: isAttendee && !ReservationService.isBookedWithPass(reservation),
  });

  // Amounts at hand win over a failure. If a first load succeeds and a later one fails,
  // `hasFailed` and `hasAmounts` are both true, this is false, and the breakdown stays instead of
  // the error. An attendee is shown neither the error nor the skeleton.
  const lacksPrice = pricingSummary.hasFailed && !pricingSummary.hasAmounts && !isAttendee;
  // The skeleton is for the first load only. During a later one the amounts stay, and the
  // breakdown is told `loading: false` so that it doesn't react to the renewal.
  const isPricing = pricingSummary.loading && !pricingSummary.hasAmounts && !isAttendee;
  // With no amounts, no failure and no load under way, the whole section is left out, so its title
  // can't stand over nothing. For an attendee that means the section appears only once there are
  // amounts.
  const money = plan.showsPrice && (pricingSummary.hasAmounts || lacksPrice || isPricing) && (
    <Section title={isHost ? 'Your earnings' : 'Price'}>
      {lacksPrice ? (
        <LoadFailure message="The amounts did not load." onRetry={pricingSummary.retry} />
      ) : isPricing ? (
        <SkeletonLoader width={96} height={PRICE_HEIGHT} style={styles.price} />
      ) : (
        <ReservationDetailsPriceBreakdown
          {...reservation}
          reservation={reservation}
          isHost={isHost}
          isAttendee={isAttendee}
          pricingSummary={{ ...pricingSummary, loading: false }}
          guestPass={guestPass}
          hasToAcceptChanges={plan.mayAnswer}
        />
      )}
    </Section>
  );
  // The server tells the way in to anybody who has been there before. A new request alone gives no right to use it.
  const place = plan.mayKnowTheWayIn
    ? listing
    : { ...listing, full_address: null, special_access_instruction: null, access_photos: [] };
  // This block and the next ones have keys because they are rendered from arrays whose order can
  // change. When `plan.isArriving` flips, React moves the facts, the user panel, the invite and
  // the guide by key and keeps their state. Without the keys the user panel could mount anew, and
  // its effect could open the review again.
  const facts = (
    <Section key="facts">
      <ReservationDetailsDetailsPanel
        {...reservation}
        showMakeChanges={plan.mayChange && isListed && !isBlocked}
      />
    </Section>
  );
  // `!!` makes a missing id a plain `false`, which React skips.
  const otherSide = !!actions.otherSide.id && (
    <Section key="other side">
      <ReservationDetailsUserPanel
        user={actions.otherSide}
        contact={actions.contact}
        reservation={reservation}
        isAttendee={isAttendee}
        goToReview={goToReview}
        isPartnershipReservation={isPartnership}
      />
    </Section>
  );
  // Nobody joins a stay that is over, even before it counts as completed.
  const invite = showInvite && plan.isAhead && (
    <ReservationDetailsInviteFriends
      key="invite"
      reservation={reservation}
      isPrime={isPrime}
      inviteSheetRef={inviteSheet}
      onInvited={onInvited}
    />
  );
  const guide = (
    <ReservationDetailsReadGuide
      key="guide"
      reservation={reservation}
      isHost={isHost}
      afterChange={afterChange}
    />
  );
  // `poolPrivate` has to come after the spread. It replaces the reservation's own listing with
  // `place`, where the address is null until the way in may be known. With the spread last, the
  // full address would be back in the map's props.
  const map = isListed && plan.showsMap && (
    <Section key="map">
      <ReservationDetailsMap {...reservation} poolPrivate={place} isComing={plan.isComing} />
    </Section>
  );
  // Gets the same `place` as the map, so access instruction and photos are held back under the
  // same condition as the address.
  const arriving = isListed && plan.showsArrival && (
    <Section key="arriving">
      <ReservationDetailsArrival pool={place} additionalDetails={arrival} isPartnership={isPartnership} />
    </Section>
  );

  // Map and arrival have three possible spots. On arrival they lead, with the other person between
  // them; while the stay is still coming they follow the guide; otherwise they come after the
  // amenities, the arrival first. `isArriving` has to imply `isComing`: with the first true and
  // the second false, both blocks would be rendered twice.
  return (
    <>
      {plan.isArriving
        ? [map, otherSide, arriving, facts, invite, guide]
        : [facts, invite, otherSide, guide, plan.isComing && [map, arriving]]}
      <ReservationServices reservation={reservation} />
      {money}
      {plan.showsRefund && (
        <Section title="Refund">
          <Text>{describeWholeRefund(reservation, isHost)}</Text>
        </Section>
      )}
      {plan.showsDeposit && (
        <Section title="Security deposit">
          {isHost ? (
            <ReservationDetailsSecurityDeposit reservation={reservation} />
          ) : (
            <Text>{describeOwnDeposit(reservation)}</Text>
          )}
        </Section>
      )}
      {plan.showsAmenities && (
        <ReservationDetailsAmenities
          {...reservation}
          offersMore={isListed && plan.isAhead && !isAttendee}
          isAttendee={isAttendee}
        />
      )}
      {!plan.isComing && [arriving, map]}
      {isListed && plan.showsPolicy && (
        <Section title="Cancellation policy">
          <CancellationPolicy reservation={reservation} pricingSummary={pricingSummary} />
        </Section>
      )}
      <Section>
        <View style={styles.support}>
          {plan.refund.isOffered && (
            <SupportRow
              text={isHost ? 'Initiate a refund' : 'Request a refund'}
              onPress={actions.refund}
              disabledTooltip={plan.refund.isOpen ? undefined : REFUND_TIME}
              withBorder
              withIcon
            />
          )}
          <SupportRow text="Contact support" onPress={openZendesk} withIcon />
        </View>
      </Section>
      {(plan.mayCancelAsGuest || plan.mayCancelAsHost) && (
        <ReservationDetailsGuestCancelButton onCancel={onCancel} />
      )}
    </>
  );
}

type SupportRowProps = {
  text: string;
  onPress(): void;
  withBorder?: boolean;
  withIcon?: boolean;
  /** Why the row is of no use now. A press shows it. */
  disabledTooltip?: string;
};

/**
 * Five seconds, handed to the popover's toggle.
 */
const TOOLTIP_MS = 5000;

/**
 * A row with a `disabledTooltip` stays pressable, because the press is what brings up the reason.
 * Its `onPress` is withheld meanwhile: while the refund is offered but not open, a press toggles
 * the text of `REFUND_TIME` and `actions.refund` is not called.
 */
function SupportRow({
  text,
  onPress,
  withBorder = false,
  withIcon = false,
  disabledTooltip,
}: SupportRowProps) {
  // Null for a row without a tooltip, since the popover is rendered only where there is a reason
  // to show.
  const tooltip = useRef<PopoverHandle>(null);
  const ink = disabledTooltip ? 'tertiary' : 'primary';
  // Built once and placed either bare or inside the popover. The popover takes the same `label`
  // style, so in both cases the words fill the row and the caret stays at its far end.
  const label = (
    <Text color={ink} style={styles.label}>
      {text}
    </Text>
  );

  return (
    <Touchable
      onPress={disabledTooltip ? () => tooltip.current?.toggle(TOOLTIP_MS) : onPress}
      style={[styles.row, withBorder && styles.border]}
    >
      {disabledTooltip ? (
        <Popover ref={tooltip} content={disabledTooltip} style={styles.label}>
          {label}
        </Popover>
      ) : (
        label
      )}
      {withIcon && <Icon name="caret-right" width={16} color={disabledTooltip ? 'tertiary' : 'secondary'} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  price: { borderRadius: radius.sm },
  // The rows bring space of their own.
  support: { marginVertical: -presets[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_TARGET,
    paddingVertical: verticalSpacing.medium,
  },
  border: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  label: { flex: 1 },
});
