/*
 * Runs the automatic selection and hands its result, together with the sync function, to
 * useHostListingStoreSync. It shows a skeleton until the selection is initialized, then a card
 * with a retry if there was an error, and otherwise nothing.
 */
import { Card } from 'korvane';
import { LoadFailure } from '@/components';
import { useHostListingStoreSync } from '@/domain/hosting/selected-listing/useHostListingStoreSync';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';
import { useManageListingAutoSelection } from '@/domain/hosting/selected-listing/useManageListingAutoSelection';
import { ChartSkeleton } from './ChartSkeleton';

/** Selects a listing for whoever comes here past the dashboard, and stands in the chart's place until then. */
export function FirstListing() {
  const selection = useManageListingAutoSelection();
  const { allManageable, initialized, error, refetch } = selection;
  // Skipped as long as no manageable listing is known.
  const { syncSelectedListingToStores } = useHostSelectedListing({ skip: allManageable.length === 0 });
  useHostListingStoreSync({ ...selection, syncSelectedListingToStores });

  if (initialized && !error) return null;
  return (
    <Card>
      {initialized ? (
        <LoadFailure message="Your listings did not load." onRetry={refetch} />
      ) : (
        <ChartSkeleton />
      )}
    </Card>
  );
}
