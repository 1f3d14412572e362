import { memo } from 'react';
import { LoadFailure } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { hasToDos } from '@/domain/hosting/to-dos/hasToDos';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { getListingForManageToDo } from '@/domain/hosting/to-dos/toDoDocuments';
import { ListingSteps } from './ListingSteps';
import { ManageToDoPanel } from './ManageToDoPanel';

type Props = { listingId: string | null };

function ManageToDo({ listingId }: Props) {
  const { data, loading, error, reload } = useQuery(getListingForManageToDo, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    skip: !listingId,
    onError: (failure) =>
      Logger.ddReport({
        name: 'Host TO-DOs',
        message: 'Error fetching host listing',
        stacktrace: JSON.stringify(failure, null, 4),
        error: failure,
      }),
  });

  const listing = data?.myPool;
  if (!listing && loading) {
    return (
      <ManageToDoPanel>
        <StepsList singleListingMode isLoading />
      </ManageToDoPanel>
    );
  }
  if (!listing && error) {
    return (
      <ManageToDoPanel>
        <LoadFailure message="Your next steps did not load." onRetry={reload} />
      </ManageToDoPanel>
    );
  }
  return listing && hasToDos(listing) ? <ListingSteps key={listing.id} listing={listing} /> : null;
}

/** What is left to do for the selected listing. While none is selected, the former one's steps stay. */
export const HostManageToDo = memo(
  ManageToDo,
  (shown, next) => next.listingId === null || next.listingId === shown.listingId,
);
