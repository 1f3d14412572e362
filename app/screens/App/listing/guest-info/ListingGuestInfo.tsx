import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { listingInfoConstants } from '@/domain/listings/listingInfoConstants';
import { restroomPolicy } from '@/domain/listings/listingPolicies';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { reportHostView } from '@/screens/App/listing/host/reportHostView';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { describeGuests } from './describeGuests';
import { ROW_PADDING } from './GuestInfoFrame';
import { GuestInfoRow } from './GuestInfoRow';
import { MonthlyPassesRow } from './MonthlyPassesRow';
import { ParkingRow } from './ParkingRow';
import { RowLink } from './RowLink';

type Props = {
  onOpenHostProfile(): void;
  showMonthlyPoolPassesRow: boolean;
  onPressMonthlyPoolPasses?(): void;
};

/** What a guest must know before booking, one row each. */
export function ListingGuestInfo({
  onOpenHostProfile,
  showMonthlyPoolPassesRow,
  onPressMonthlyPoolPasses,
}: Props) {
  const context = ListingDetailContext.useListingDetailContext();
  const { loading, additionalDetails, availablePassesV2 } = context;
  const listing = context.listing?.id ? context.listing : undefined;

  const isPremium = useUserStore((state) => state.userIsLagunexPremiumActive());
  const { partnershipForListingTypeId: partnership } = useActivePartnerships(
    !listing,
    Number(listing?.listingType?.id),
  );
  const cancellation = useCancellationPolicyDescription(
    listing?.cancellation_policy,
    listing?.country_code,
    null,
    null,
    isPremium,
  );
  if (loading || !listing?.user || !additionalDetails) return null;

  const { user: host, host_interaction_setting: greeting } = listing;
  const presence = listingInfoConstants.checkinStatus[greeting ?? 'default'] ?? 'may greet you';
  const restroom = restroomPolicy(additionalDetails);

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <View style={styles.rows}>
        {partnership && !!(partnership.pdpHighlightMsgTitle || partnership.pdpHighlightMsgBody) && (
          <GuestInfoRow icon="Sparkle" title={partnership.pdpHighlightMsgTitle}>
            {partnership.pdpHighlightMsgBody}
          </GuestInfoRow>
        )}
        {/* A draft's host may not have said yet. */}
        {!!listing.max_guests && (
          <GuestInfoRow
            icon="GuestsOutlined"
            title={`${pluralize('guest', listing.max_guests, true)} allowed`}
          >
            {describeGuests(listing, !!partnership)}
          </GuestInfoRow>
        )}
        <GuestInfoRow
          icon="Door"
          title={greeting === 'WillNotGreet' ? 'Private Check-in' : 'Check-in'}
          onPress={() => {
            reportHostView(listing);
            onOpenHostProfile();
          }}
        >
          Your <RowLink>host {host.firstname}</RowLink> {presence}
        </GuestInfoRow>
        <GuestInfoRow icon="CalendarCheck" title={cancellation.title}>
          {cancellation.pdpDescription}
        </GuestInfoRow>
        {restroom && (
          <GuestInfoRow icon={restroom.icon} title={restroom.title}>
            {restroom.subtitle}
          </GuestInfoRow>
        )}
        <ParkingRow listingId={listing.id} details={additionalDetails} />
        {showMonthlyPoolPassesRow && !!availablePassesV2?.length && onPressMonthlyPoolPasses && (
          <MonthlyPassesRow
            passes={availablePassesV2}
            countryCode={listing.country_code}
            onPress={onPressMonthlyPoolPasses}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  // The outer rows' padding reaches into the dividers' room.
  rows: { marginVertical: -ROW_PADDING },
});
