/*
 * Puts together the words and tips of an onboarding step and hands them to the layout that draws
 * it. The server's text for the screen comes first, then the caller's fallback, fitted to the type
 * of space. Everything else the caller passes goes through untouched.
 */
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useOnboardingListingId, useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { VextaTipsBannerProps } from '@/domain/listing-onboarding/tips/VextaTipsBanner';
import { useOnboardingReadPropertiesV2 } from '@/domain/listing-onboarding/useOnboardingReadPropertiesV2';
import { StepLayout, type StepLayoutProps } from './StepLayout';

/**
 * The loading flag is worked out here, and both button labels are left to the layout's own
 * defaults.
 */
type Props = Omit<StepLayoutProps, 'goBackLabel' | 'isHeadingLoading' | 'nextLabel'> & {
  screenName: OnboardingScreenName;
  /** These three replace texts that the server lacks for the step. */
  title: string;
  subtitle?: string;
  tips?: Pick<
    VextaTipsBannerProps,
    'buttonLabel' | 'description' | 'expandLabel' | 'onButtonPress' | 'showButton'
  >;
  /** The screen's own words, whatever the server says. */
  heading?: { title: string; subtitle: string };
};

/** The frame of a step of the second generation. Settings forms bring this frame themselves. */
export function StepFrame({ screenName, title, subtitle, heading, tips, ...step }: Props) {
  const listingId = useOnboardingListingId();
  const listingType = useOnboardingListingType();
  const isSecondGeneration = useOnboardingV2();
  const copy = useOnboardingReadPropertiesV2({ screenName, listingId });
  // A given heading wins outright and never waits. Otherwise both texts stay undefined while the
  // server's copy loads, so no fallback flashes up first. A missing subtitle stays missing.
  const words = heading ?? {
    title: copy.loading ? undefined : (copy.title ?? wordForSpace(title, listingType)),
    subtitle: copy.loading ? undefined : (copy.subtitle ?? (subtitle && wordForSpace(subtitle, listingType))),
  };

  return (
    <StepLayout
      {...step}
      {...words}
      isHeadingLoading={copy.loading && !heading}
      tips={isSecondGeneration && tips ? { selectedListingId: listingId, screenName, ...tips } : undefined}
    />
  );
}
