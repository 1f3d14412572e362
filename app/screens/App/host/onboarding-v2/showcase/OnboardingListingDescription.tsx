import { useRef, useState } from 'react';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { StepFrame } from '@/domain/listing-onboarding/StepFrame';
import { DescriptionInput } from '@/domain/listing-texts/DescriptionInput';
import { getSavedTitleAndDescription } from '@/domain/listing-texts/listingTextDocuments';
import { useListingBranding } from '@/domain/listing-texts/useListingBranding';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { TextStepSkeleton } from './TextStepSkeleton';
import { useTextStep } from './useTextStep';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingDescription: OnboardingStepParams | undefined;
  }
}

export function OnboardingListingDescription() {
  // Leaving forgets the listing, while the screen is still to be seen.
  const [listingId] = useState(useOnboardingListingId());
  const scroll = useRef<ScreenScrollHandle>(null);

  const branding = useListingBranding(listingId);
  // Never from the cache: its title may be older than the one that was just saved, and is saved along.
  const stored = useQuery(getSavedTitleAndDescription, {
    variables: { id: Number(listingId) },
    skip: listingId === undefined,
    fetchPolicy: 'network-only',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  const { title, description: storedText } = stored.data?.poolPublic ?? {};

  const { frameProps, fieldProps } = useTextStep({
    part: 'description',
    screenName: OnboardingScreenName.V2_ListingDescription,
    listingId,
    storedText,
    suggestions: branding.descriptions,
    toTexts: (description) => ({ name: title || undefined, description }),
  });
  const isLoading = stored.loading || (!storedText?.trim() && branding.loading);

  return (
    <StepFrame
      {...frameProps}
      title="Now add a description"
      subtitle="Vexta, your AI assistant, took the first stab at it.  Feel free to edit!"
      tips={{
        expandLabel: 'Show tips for description',
        description:
          'Highlight unique features of your space, such as a stunning view or special amenities. Use engaging language to paint a picture of the experience guests can expect!',
      }}
      currentStep={4}
      totalSteps={4}
      scrollViewRef={scroll}
      failure={
        stored.error && !stored.loading
          ? { message: 'We could not load your description.', onRetry: () => void stored.refetch() }
          : undefined
      }
    >
      {isLoading ? <TextStepSkeleton part="description" /> : <DescriptionInput {...fieldProps} />}
    </StepFrame>
  );
}
