/*
 * Fills the page with a listing selector that opens by itself, or with a spinner while the
 * selection is being resolved. The selector wins if both flags are set, and with neither the
 * component renders nothing.
 */
import { colors } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingSelectorV2 } from './ListingSelectorV2';

type Props = {
  /** There are unfinished listings only. */
  shouldShowListingSelectorOnly: boolean;
  isResolvingSelection: boolean;
  allManageable: readonly HostListing[];
  /**
   * May return a promise: the selector shows that it is busy until that resolves.
   */
  onSelectListingId(listingId: string): unknown;
  /** The host has closed the list without choosing anything. */
  onSelectorDismissed(): void;
};

/** Shown while a host's screen has no listing to show. */
export const HostListingSelectionStates = ({
  shouldShowListingSelectorOnly,
  isResolvingSelection,
  allManageable,
  onSelectListingId,
  onSelectorDismissed,
}: Props) =>
  (shouldShowListingSelectorOnly || isResolvingSelection) && (
    <View style={styles.page}>
      {shouldShowListingSelectorOnly ? (
        <ListingSelectorV2
          listings={allManageable}
          selectorOnly
          directSelection
          autoOpenChangeListingSheet
          showListingStatus
          onSelectListingId={onSelectListingId}
          onChangeListingSheetDismissed={onSelectorDismissed}
        />
      ) : (
        <ActivityIndicator size="large" color={colors['background-accent']} />
      )}
    </View>
  );

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
