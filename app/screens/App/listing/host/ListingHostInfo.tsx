/*
 * Sets the host's details apart as a section of the listing's page, with a divider and side
 * padding. The content reads the same context itself, so only the planned visit is handed down.
 */
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingHostInfoContent } from './ListingHostInfoContent';

export function ListingHostInfo({ bookingConfig }: { bookingConfig: BookingConfig }) {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // The content has the same check, but without this one an empty section would still show its
  // divider.
  if (loading || !listing?.id || !listing.user) return null;

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <ListingHostInfoContent bookingConfig={bookingConfig} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
});
