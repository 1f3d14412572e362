/*
 * Greets a host who returns to an unfinished listing with its card and progress, and opens the
 * step to go on with. The steps from useListingMilestone choose the words and the percentage on
 * display, but they may be old by the time of the press. Continue therefore loads them again and
 * decides by the fresh ones. It ends in one of four ways: back to a step that is already open, on
 * to the next step, to the management of a finished listing, or with an error.
 */
import { useEffect } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { findCover } from '@/components/image/findCover';
import { Loader } from '@/components/loader/modal/Loader';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { openView } from '@/core/links/linkNavigation';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { restFromAsking } from '@/core/onboarding/navigateToOnboardingScreen';
import { useOnboardingListingId, useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { flowInFront } from '@/core/onboarding/openStep';
import { showError } from '@/core/toast/showError';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { getOnboardingProgress } from '@/domain/listing-onboarding/getOnboardingProgress';
import { ListingLiveCard } from '@/domain/listing-onboarding/listing-card/ListingLiveCard';
import { writePlaceAndGuests } from '@/domain/listing-onboarding/listing-card/listingCardTexts';
import { continueOnboardingWithHistory } from '@/domain/listing-onboarding/resume/continueOnboardingWithHistory';
import { getOnboardingResumePhase } from '@/domain/listing-onboarding/resume/getOnboardingResumePhase';
import { READY_TO_CONTINUE_COPY } from '@/domain/listing-onboarding/resume/readyToContinueCopy';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { MilestoneFrame } from './MilestoneFrame';
import { previewListing } from './previewListing';
import { useListingMilestone } from './useListingMilestone';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ReadyToContinue: OnboardingStepParams | undefined;
  }
}

/** Welcomes a host back to an unfinished listing, and leads them to the step where they left off. */
export function OnboardingReadyToContinue() {
  const listingId = useOnboardingListingId();
  const listingType = useOnboardingListingType();
  const { listing, steps, loading, onRetry, reloadSteps } = useListingMilestone();
  // Also computed before the steps have arrived; the result is kept off the screen by the blanks
  // used while loading.
  const { stepLabel, description } = READY_TO_CONTINUE_COPY[getOnboardingResumePhase(steps)];

  useEffect(restFromAsking, []);

  const [goOn, isOpening] = useSubmit(async (isInFront) => {
    if (!listingId) return;
    // A link has greeted somebody who is on one of its steps.
    if (flowInFront().length > 1) return RootNavigation.goBack();
    // The steps on display may predate work on another device, so the way on is chosen from a new
    // answer.
    const latest = await reloadSteps();
    // Without this check, a host who left during the reload would be pulled into a step or shown
    // an error elsewhere.
    if (!isInFront()) return;
    // Without steps there is no telling where the host left off, so nothing opens and the button
    // can be pressed again.
    if (!latest) {
      showError('Something went wrong. Please try again.');
      return;
    }
    const { HostExistingListingManagement } = EnteredFrom;
    // A truthy result means that a step has been opened. Otherwise there is none left to open, and
    // the host goes to the listing's management below.
    if (continueOnboardingWithHistory(latest, listingId, listingType, HostExistingListingManagement)) return;
    // The listing has been finished on another device.
    openView('host', { screen: 'ManageTab', params: { listingId: `${listingId}` } });
  });

  // The blanks keep one line for the caption and two for the description, so the card doesn't jump
  // when the words arrive. A title of spaces only is trimmed to nothing and gives way to "Your …",
  // with "pool" when the type isn't known.
  return (
    <MilestoneFrame
      caption={loading ? ' ' : stepLabel}
      title="Ready to continue?"
      description={loading ? ' \n ' : description}
      footer={<Footer nextLabel="Continue" goBackLabel="Back" saving={isOpening} handleContinue={goOn} />}
    >
      <ListingLiveCard
        loading={loading}
        onRetry={onRetry}
        imageUrl={findCover(listing?.images)?.url}
        title={listing?.title?.trim() || `Your ${listingType ? arenaForListingType(listingType) : 'pool'}`}
        subtitle={writePlaceAndGuests(listing, ' • ')}
        progressPercent={Math.round(getOnboardingProgress(steps))}
        onPreviewPress={() => previewListing(EnteredFrom.HostExistingListingManagementV2)}
      />
      <Loader transparent loading={isOpening} />
    </MilestoneFrame>
  );
}
