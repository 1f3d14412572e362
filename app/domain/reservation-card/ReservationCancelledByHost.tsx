/*
 * Asks a guest whose host has cancelled to choose a refund, and leads to the screen where that is
 * done. The outer component tests whether a choice is still open, so the partnership lookups run
 * only for such a reservation. The notice stays hidden for a partnership listing.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useApolloClient } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { useIsPartnershipListing } from '@/domain/partnerships/useIsPartnershipListing';
import { areCreditsRecommended } from '@/domain/refunds/areCreditsRecommended';
import { awaitsRefundChoice } from '@/domain/reservations/cancellation/awaitsRefundChoice';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { FilledPill } from './FilledPill';

type Props = { reservation: ReservationForCard };

/** After a host has cancelled, until the guest has chosen what to get in return. */
export const ReservationCancelledByHost = ({ reservation }: Props) =>
  awaitsRefundChoice(reservation) ? <RefundNotice reservation={reservation} /> : null;

function RefundNotice({ reservation }: Props) {
  const navigation = useAppNavigation();
  const client = useApolloClient();
  // A listing without a type yields undefined for both fields; the fallbacks below turn these into
  // the id 0 and an empty name, so the hooks get values of the expected kind.
  const { id, name } = reservation.poolPrivate.listingType ?? {};
  const listingTypeId = Number(id ?? 0);
  const { partnershipForListingTypeId: partnership } = useActivePartnerships(false, listingTypeId);
  // The hook is called inside the condition, yet on every render, as no return comes before it.
  // Any hook added to this component has to go above this line.
  if (useIsPartnershipListing({ partnership, listingTypeId, listingTypeName: name ?? '' })) return null;

  // The sentence about the 10% bonus appears only where credits are recommended for the listing's
  // country; the request to confirm is shown either way.
  return (
    <View style={styles.band}>
      <Text preset="subheadline" weight="bold">
        We're sorry your booking was cancelled
      </Text>
      <Text preset="caption">
        {areCreditsRecommended(reservation.poolPrivate.country_code) &&
          "To make sure you still have a great experience, we're offering a 10% bonus on credit refunds. "}
        To confirm your refund, tap the button below.
      </Text>
      <FilledPill
        label="Choose a refund option"
        color={colors['accent-500']}
        onPress={() =>
          navigation.navigate('GuestRefund', {
            reservation,
            isBeingCancelledByGuest: false,
            // The refund screen gets this callback with its parameters, so that the bookings can
            // be fetched again from there. `void` drops the promise: nobody waits for the refetch
            // here.
            handleRefresh: () => void refetchBookings(client),
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: presets[2],
    marginHorizontal: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['gray-3'],
  },
});
