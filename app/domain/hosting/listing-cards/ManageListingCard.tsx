/*
 * Loads the onboarding steps of an unfinished listing and turns them into a percentage under its
 * title. A listing that can already be managed skips the query, and the row is disabled while the
 * query runs. A given subtitle takes the place of the progress, but the steps are still loaded.
 */
import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { DotsLoader } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { getOnboardingProgress } from '@/domain/listing-onboarding/getOnboardingProgress';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { getPercentageComplete, isListingManageble, isListingPending } from '@/domain/listings/ListingStatus';
import { FinishListingProgress } from './FinishListingProgress';
import type { ManageListingCardProps } from './ManageListingCardProps';
import { ManageListingRow } from './ManageListingRow';

/** One of the host's listings, in the first generation, which counts its own steps. */
export function ManageListingCard({ listing, title, subtitle, onPress }: ManageListingCardProps) {
  const { data, loading } = useQuery(getListingOnboardingScreens, {
    variables: {
      input: { listingId: listing.id, requestAvailabilityScreen: true, requestVerificationScreen: true },
    },
    skip: isListingManageble(listing),
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  const steps = data?.listingOnboardingScreens.listingOnboardingScreens;
  // Without steps, as when the query is skipped, the percentage comes from the listing itself.
  const progress = steps ? getOnboardingProgress(steps) : getPercentageComplete(listing);

  function drawProgress() {
    // The dots are as tall as the progress that follows, so the rows below do not jump.
    if (loading) return <DotsLoader size={6} height={4} style={styles.dots} />;
    // Two significant digits turn 8.333 into "8.3" and 25 into "25". 100 is kept away from
    // `toPrecision(2)`, which would write it as "1.0e+2".
    return <FinishListingProgress text={progress < 100 ? progress.toPrecision(2) : '100'} value={progress} />;
  }

  return (
    <ManageListingRow listing={listing} title={title} disabled={loading} onPress={() => onPress(listing)}>
      {subtitle ? (
        <Text preset="subheadline-small" color="secondary">
          {subtitle}
        </Text>
      ) : (
        isListingPending(listing) && drawProgress()
      )}
    </ManageListingRow>
  );
}

// The height of the progress that takes the place of the dots.
const styles = StyleSheet.create({ dots: { height: 26, alignItems: 'center' } });
