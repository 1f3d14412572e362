/*
 * Shows the post-onboarding steps of the selected listing in two stages. The outer component loads
 * the listing and decides between a skeleton, a failure with a retry, nothing, or the steps. The
 * inner one is mounted for one listing, loads its steps and picks those to display.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, moderateScale } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { hasToDos } from '@/domain/hosting/to-dos/hasToDos';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { getListingForManageToDo } from '@/domain/hosting/to-dos/toDoDocuments';
import { usePostOnboardingSteps } from '@/domain/hosting/to-dos/usePostOnboardingSteps';

type Props = { listingId: string | null };

/** What is left to do for the selected listing. While none is selected, the former one's steps stay. */
export const HostManageToDo = memo(
  ManageToDo,
  (shown, next) => next.listingId === null || next.listingId === shown.listingId,
);

/**
 * The memo above skips the render when the id becomes null, so a null id arrives here only at the
 * mount, before a listing was selected. Number(null) would be 0, and skip keeps that from being
 * asked for.
 */
function ManageToDo({ listingId }: Props) {
  // The first fetch goes to the network, and later ones may use the cache. Status changes are
  // notified so that loading turns true again on a retry and the skeleton takes the place of the
  // failure.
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
  // A listing that is already there wins over loading and error, so a reload does not blank the
  // steps.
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
  // The key mounts the steps anew for another listing, so no state of the former one carries over.
  return listing && hasToDos(listing) ? <ListingSteps key={listing.id} listing={listing} /> : null;
}

type ListingStepsProps = { listing: { id: string; title: string } };

/** Belongs to one listing, whose id has to be its `key`. */
function ListingSteps({ listing }: ListingStepsProps) {
  const { steps, isMissing, isLoading, hasFailed, reload } = usePostOnboardingSteps(listing.id);
  // Some steps, such as the payouts, are done outside the app.
  useRealtimeResync(reload);
  if (isMissing) return null;

  // Missing steps and steps that are all hidden both give an empty list. Empty while loading shows
  // the skeleton; empty afterwards shows a message that depends on whether the load failed.
  const shown = steps?.filter(({ postOnboardingStep }) => postOnboardingStep.isDisplayed) ?? [];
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

const ManageToDoPanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.panel}>
    <ScreenStatusBar barStyle="dark-content" />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // As high as the cards, so that what is below does not jump when there are none.
  panel: { minHeight: moderateScale(280), justifyContent: 'center' },
});
