/*
 * Shows a step between two parts of the onboarding: words in a MilestoneFrame, a card with the
 * listing as it stands, and a footer to go on or back. useListingMilestone supplies the listing,
 * its steps and the retry; small helpers turn these into the card's cover, place and progress.
 */
import type { ComponentProps } from 'react';
import { findCover } from '@/components/image/findCover';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { getOnboardingProgress } from '@/domain/listing-onboarding/getOnboardingProgress';
import { ListingLiveCard } from '@/domain/listing-onboarding/listing-card/ListingLiveCard';
import { writePlace } from '@/domain/listing-onboarding/listing-card/listingCardTexts';
import { MilestoneFrame } from './MilestoneFrame';
import { previewListing } from './previewListing';
import { useListingMilestone } from './useListingMilestone';

type Card = ComponentProps<typeof ListingLiveCard>;

/**
 * The words of MilestoneFrame pass straight through; its footer and children are left out because
 * PartIntro sets both.
 */
type Props = Omit<ComponentProps<typeof MilestoneFrame>, 'footer' | 'children'> & {
  /** Replaces the photo and the title while the listing has none. */
  example?: Pick<Card, 'imageUrl' | 'title'>;
  onContinue(): void;
};

/** Introduces the next part of the onboarding, with a card of the listing as it is so far. */
export function PartIntro({ example, onContinue, ...words }: Props) {
  const { listing, steps, loading, onRetry } = useListingMilestone();
  // The example is taken as a whole, not merged field by field with the listing. Without it, a
  // listing that hasn't loaded gives no cover and an empty title.
  const { imageUrl, title } = example ?? {
    imageUrl: findCover(listing?.images)?.url,
    title: listing?.title ?? '',
  };

  return (
    <MilestoneFrame
      {...words}
      footer={<Footer nextLabel="Continue" goBackLabel="Back" handleContinue={onContinue} />}
    >
      <ListingLiveCard
        loading={loading}
        onRetry={onRetry}
        imageUrl={imageUrl}
        title={title}
        subtitle={writePlace(listing)}
        progressPercent={getOnboardingProgress(steps)}
        onPreviewPress={() => previewListing()}
      />
    </MilestoneFrame>
  );
}
