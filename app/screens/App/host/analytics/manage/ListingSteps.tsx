/*
 * Loads the steps of one listing, keeps those meant for display and draws them in the shared
 * panel, or a message with a retry where there are none. The realtime resync calls the same reload
 * as the retry.
 */
import { LoadFailure } from '@/components';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { usePostOnboardingSteps } from '@/domain/hosting/to-dos/usePostOnboardingSteps';
import { ManageToDoPanel } from './ManageToDoPanel';

type Props = { listing: { id: string; title: string } };

/** Goes with its listing: give it the listing's id as its `key`. */
export function ListingSteps({ listing }: Props) {
  const { steps, isMissing, isLoading, hasFailed, reload } = usePostOnboardingSteps(listing.id);
  // The payouts, for one, are set up elsewhere.
  useRealtimeResync(reload);
  if (isMissing) return null;

  const shown = steps?.filter(({ postOnboardingStep }) => postOnboardingStep.isDisplayed) ?? [];
  // Both the skeleton and the message need an empty list, so steps that are still there stay on
  // the screen during a reload. With two of them, StepsList gets isLoading as false.
  const isEmpty = shown.length === 0;
  return (
    <ManageToDoPanel>
      {isEmpty && !isLoading ? (
        <LoadFailure
          message={
            hasFailed
              ? 'Your next steps did not load.'
              : 'There are no next steps for this listing at the moment.'
          }
          onRetry={reload}
        />
      ) : (
        <StepsList
          singleListingMode
          isLoading={isEmpty}
          listingId={listing.id}
          listingName={listing.title}
          allStepsCompleted={false}
          steps={shown}
        />
      )}
    </ManageToDoPanel>
  );
}
