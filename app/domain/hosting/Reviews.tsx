/*
 * Shows a listing's reviews in the host's view by handing a shared list component the listing, the
 * host and an optional heading. The listing comes from the caller or, without one, from the
 * analytics store, so a new selection there moves the list along. One flag governs both the
 * heading and the bottom padding, which leaves an owner with its own title free of doubled
 * spacing.
 */
import { Icon, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { userStore } from '@/core/stores/userStore';
import { ListingReviewsList } from '@/domain/reviews/ListingReviewsList';
import { useHostAnalyticsStore } from './selected-listing/hostAnalyticsStore';

type Props = {
  /** By default the host's selected listing. */
  listingId?: string;
  /** Leaves out the title and the margins, where the owner has its own. */
  hideHeader?: boolean;
  onDataLoaded?(isLoaded: boolean): void;
};

/** What guests wrote about a listing, for its host to answer. */
export function Reviews({ listingId, hideHeader, onDataLoaded }: Props) {
  const selectedListingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // Read once, when the component mounts: a later change of the user in the store neither renders
  // this again nor reaches the list until the next mount.
  const [host] = useState(() => userStore.getState().user);

  return (
    <View style={!hideHeader && styles.block}>
      <ListingReviewsList
        mode="host-analytics"
        listingId={listingId ?? selectedListingId}
        listingHost={host}
        HeaderComponent={hideHeader ? undefined : ReviewsHeader}
        onDataLoaded={onDataLoaded}
      />
    </View>
  );
}

const ReviewsHeader = () => (
  <View style={styles.header}>
    <Icon name="star-filled" width={moderateScale(18)} color="text-primary" />
    <Text role="heading" preset="title-4">
      Review
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { paddingBottom: verticalSpacing.medium },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[3],
  },
});
