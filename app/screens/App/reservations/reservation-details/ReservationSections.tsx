import { View } from 'react-native';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';
import { usePostBookingInvite } from '@/domain/reservations/usePostBookingInvite';
import { ReservationDetailsGuestCancelButton } from '@/screens/App/cancellation/ReservationDetailsGuestCancelButton';
import { ReservationServices } from '@/screens/App/reservations/services/ReservationServices';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { ReservationDetailsAmenities } from './amenities/ReservationDetailsAmenities';
import { ReservationDetailsArrival } from './arrival/ReservationDetailsArrival';
import { CancellationPolicy } from './CancellationPolicy';
import { ReservationDetailsSecurityDeposit } from './deposit/ReservationDetailsSecurityDeposit';
import { ReservationDetailsDetailsPanel } from './details-panel/ReservationDetailsDetailsPanel';
import { ReservationDetailsReadGuide } from './guide/ReservationDetailsReadGuide';
import { ReservationDetailsMap } from './map/ReservationDetailsMap';
import type { planDetails } from './planDetails';
import { ReservationDetailsPriceBreakdown } from './price/ReservationDetailsPriceBreakdown';
import { useReservationContext } from './ReservationDetailsContext';
import { Section } from './Section';
import { SupportRow } from './SupportRow';
import type { useReservationActions } from './useReservationActions';
import { ReservationDetailsUserPanel } from './user/ReservationDetailsUserPanel';

type Props = {
  reservation: Reservation;
  arrival?: ArrivalDetails;
  plan: ReturnType<typeof planDetails>;
  actions: ReturnType<typeof useReservationActions>;
  isPartnership: boolean;
  goToReview: boolean;
  onCancel(): void;
};

const REFUND_TIME =
  'Refunds can only be initiated between when a booking is completed and when it is paid out.';

/** Everything there is to know of a booking, its own facts first. */
export function ReservationSections({
  reservation,
  arrival,
  plan,
  actions,
  isPartnership,
  goToReview,
  onCancel,
}: Props) {
  const { isHost, guestPass, afterChange } = useReservationContext();
  const { isPrime, isAttendee } = usePostBookingInvite({ reservation });
  const { openZendesk } = useZendesk();
  const listing = reservation.poolPrivate;
  const pricingSummary = usePricingSummary({
    bookingId: reservation.id,
    forDisplayOnly: true,
    includeDisplaySections: true,
    listingTimezone: listing.time_zone,
    isEdit: true,
    isHost,
    keepsLast: true,
    refreshKey: reservation,
  });

  const booked = reservation.current_premium_amenities ?? [];
  const isBooked = ({ id }: { id: string }) => booked.some((amenity) => amenity.id === id);
  const amenities = (listing.enabled_premium_amenities ?? []).filter(
    // What can no longer be had would only be in the way.
    (amenity) => plan.isAhead || isBooked(amenity),
  );
  const hasAmenities = isHost ? booked.some((each) => !each.is_pending_approval) : amenities.length > 0;

  const money = plan.showsPrice && !isAttendee && pricingSummary.hasAmounts && (
    <Section title={isHost ? 'Your earnings' : 'Price'}>
      <ReservationDetailsPriceBreakdown
        {...reservation}
        reservation={reservation}
        isHost={isHost}
        isAttendee={isAttendee}
        pricingSummary={{ ...pricingSummary, loading: false }}
        guestPass={guestPass}
        hasToAcceptChanges={plan.mayAnswer}
      />
    </Section>
  );
  const extras = plan.showsAmenities && hasAmenities && (
    <Section title="Amenities">
      <ReservationDetailsAmenities
        {...reservation}
        poolPrivate={{ ...listing, enabled_premium_amenities: amenities }}
      />
    </Section>
  );
  // Hosts know their own house.
  const wayIn = !isHost && (plan.showsWayIn || plan.isAhead) && (
    <Section>
      <ReservationDetailsArrival
        pool={plan.showsWayIn ? listing : { ...listing, special_access_instruction: null, access_photos: [] }}
        additionalDetails={arrival}
      />
    </Section>
  );
  const map = plan.showsWayIn && !!listing.full_address && (
    <Section>
      <ReservationDetailsMap {...reservation} />
    </Section>
  );

  // Until a stay is over, the way there is what its guest looks for.
  const isArriving = !isHost && plan.showsWayIn && plan.isAhead;

  return (
    <>
      <Section>
        <ReservationDetailsDetailsPanel {...reservation} isPrime={isPrime} showMakeChanges={plan.mayChange} />
      </Section>
      <Section>
        <ReservationDetailsUserPanel
          user={actions.otherSide}
          contact={actions.contact}
          reservation={reservation}
          isAttendee={isAttendee}
          goToReview={goToReview}
          isPartnershipReservation={isPartnership}
        />
      </Section>
      {isArriving && wayIn}
      {isArriving && map}
      <ReservationServices reservation={reservation} />
      {money}
      {plan.showsDeposit && (
        <Section title="Security deposit">
          <ReservationDetailsSecurityDeposit reservation={reservation} />
        </Section>
      )}
      {extras}
      {!isArriving && wayIn}
      {!isArriving && map}
      <ReservationDetailsReadGuide reservation={reservation} isHost={isHost} afterChange={afterChange} />
      {plan.showsPolicy && (
        <Section title="Cancellation policy">
          <CancellationPolicy reservation={reservation} pricingSummary={pricingSummary} />
        </Section>
      )}
      <Section>
        <View>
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
