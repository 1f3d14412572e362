import { useEffect } from 'react';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type FanGroup, fansStoreStore } from '@/domain/hosting/fans/fansStore';
import { FansGroupItem } from './FansGroupItem';
import { FansGroupsSkeleton } from './FansGroupsSkeleton';
import { FAN_GROUPS } from './fanGroups';
import { type FanCounts, getFans } from './getFans';

/** The order in which the groups are stored, and sent. */
const PRESELECTED: FanGroup[] = ['guest_leads', 'one_time_guests', 'repeat_guests', 'abandoned_carts'];

function preselect(counts: FanCounts) {
  if (!counts.total_fans) return;
  fansStoreStore.getState().initGuestTypes(PRESELECTED.filter((group) => (counts[group] ?? 0) > 0));
  SegmentService.client?.fansSelectBottomSheetViewed({
    displayedNumberGuestLeads: counts.guest_leads,
    displayedNumberOneTimeGuests: counts.one_time_guests,
    displayedNumberRepeatGuests: counts.repeat_guests,
  });
}

/** Whom of a listing's fans to write to. To begin with, all of them. */
export function FansGroupSelector({ listingId }: { listingId: string }) {
  const { data, loading, reload } = useQuery(getFans, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted: ({ myPool }) => myPool && preselect(myPool),
  });
  // What was chosen last may have been another listing's, and can't be seen until the fans have been counted.
  useEffect(() => fansStoreStore.getState().initGuestTypes([]), []);

  if (loading) return <FansGroupsSkeleton />;
  const counts = data?.myPool;
  if (!counts) return <LoadFailure message="We couldn’t load your fans." onRetry={reload} />;
  return FAN_GROUPS.map((group) => (
    <FansGroupItem
      key={group}
      group={group}
      count={counts[group] ?? 0}
      listingType={counts.listingType.name}
    />
  ));
}
