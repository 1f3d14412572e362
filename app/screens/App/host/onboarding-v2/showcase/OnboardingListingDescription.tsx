/*
 * Draws the last of four steps, in which the host edits the description suggested for the listing.
 * The saved texts are queried here and handed to useTextStep, which returns the props for the
 * frame and the field, and a skeleton that takes the field's place as long as it is set.
 */
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { DescriptionInput } from '@/domain/listing-texts/DescriptionInput';
import { getSavedTitleAndDescription } from '@/domain/listing-texts/listingTextDocuments';
import { TextFieldSkeleton } from '@/domain/listing-texts/TextFieldSkeleton';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useTextStep } from './useTextStep';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_ListingDescription: OnboardingStepParams | undefined;
  }
}

function ListingDescription({ listingId }: ListingStepProps) {
  // Without a listing, Number(undefined) would make the id NaN, so the query is skipped until
  // there is one.
  const stored = useFormQuery(getSavedTitleAndDescription, {
    variables: { id: Number(listingId) },
    skip: listingId === undefined,
  });
  const { skeleton, frameProps, fieldProps } = useTextStep({
    part: 'description',
    screenName: OnboardingScreenName.V2_ListingDescription,
    listingId,
    stored,
    // Names the property that the text belongs to: "Quiet pool" becomes { description: "Quiet
    // pool" }. The title step uses name instead.
    toTexts: (description) => ({ description }),
  });

  // The spread comes first, so the props written out below win over those from useTextStep.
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
      skeleton={<TextFieldSkeleton part="description" />}
    >
      {skeleton || <DescriptionInput {...fieldProps} />}
    </StepFrame>
  );
}

export const OnboardingListingDescription = forListing(ListingDescription);
