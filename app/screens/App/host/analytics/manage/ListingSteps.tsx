import { LoadFailure } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { listingPostOnboardingSteps } from '@/domain/hosting/to-dos/toDoDocuments';
import { ManageToDoPanel } from './ManageToDoPanel';

type Props = { listing: { id: string; title: string } };

/** Goes with its listing: give it the listing's id as its `key`. */
export function ListingSteps({ listing }: Props) {
  const { data, previousData, loading, error, refetch } = useQuery(listingPostOnboardingSteps, {
    variables: { input: { listingId: listing.id } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    // A step may have been completed since the last question left.
    context: { ...ownErrors.context, queryDeduplication: false },
  });

  // A step that was just completed asks for all of them again, and the cards stay meanwhile.
  const answer = (data ?? previousData)?.listingPostOnboardingSteps;
  if (answer?.__typename === 'ListingNotFoundError') return null;
  const steps =
    answer?.listingPostOnboardingSteps.filter((step) => step.postOnboardingStep.isDisplayed) ?? [];

  if (steps.length === 0 && loading) return <ManageToDoPanel isLoading />;
  return (
    <ManageToDoPanel>
      {steps.length > 0 ? (
        <StepsList
          singleListingMode
          listingId={listing.id}
          listingName={listing.title}
          allStepsCompleted={false}
          steps={steps}
        />
      ) : (
        <LoadFailure
          message={
            error
              ? 'Your next steps did not load.'
              : 'There are no next steps for this listing at the moment.'
          }
          onRetry={() => void refetch().catch(() => {})}
        />
      )}
    </ManageToDoPanel>
  );
}
