/*
 * Puts a divider and a button at the end of the listing's page; the button presents the report
 * sheet, which is mounted beside it and reached through a ref.
 */
import { Button } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ReportListingSheet } from './ReportListingSheet';

/** Closes the page: a guest can tell the marketplace that something is wrong with the listing. */
export function ReportListing({ listingId }: { listingId: string }) {
  const { loading } = ListingDetailContext.useListingDetailContext();
  // Empty until the sheet has mounted, which the optional call in `onPress` allows for.
  const sheet = useRef<SheetHandle>(null);
  // Only the loading state is taken from the context, since the id comes as a prop. The return
  // follows the hooks, so their order holds when loading ends.
  if (loading) return null;

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <Button
        variant="ghost"
        fullWidth
        labelColor="gray-blue"
        typographyProps={{ weight: 'bold' }}
        onPress={() => sheet.current?.present()}
      >
        Report Listing
      </Button>
      <ReportListingSheet sheetRef={sheet} listingId={listingId} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: 32 },
});
