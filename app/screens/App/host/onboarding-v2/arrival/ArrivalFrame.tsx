import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { Screen } from '@/core/enums/manage';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { StepLayout, type StepLayoutProps } from '@/domain/listing-onboarding/frame/StepLayout';
import { usePostOnboardingReadProperties } from '@/domain/listing-onboarding/usePostOnboardingReadProperties';

type Props = Omit<StepLayoutProps, 'isHeadingLoading' | 'tips'> & {
  /** The screen whose texts are loaded from the server. `title` and `subtitle` are used if it has none. */
  screen: Screen;
  title: string;
  subtitle?: string;
};

/** The frame of the steps about guests' arrival, which follow once a listing is live. */
export function ArrivalFrame({ screen, title, subtitle, ...step }: Props) {
  const listingType = useOnboardingListingType();
  const copy = usePostOnboardingReadProperties({ screen });
  return (
    <StepLayout
      totalSteps={3}
      {...step}
      title={copy.loading ? undefined : (copy.title ?? wordForSpace(title, listingType))}
      subtitle={
        copy.loading ? undefined : (copy.subtitle ?? (subtitle && wordForSpace(subtitle, listingType)))
      }
      isHeadingLoading={copy.loading}
      tips={{ expandLabel: copy.subLabel, description: copy.description, loading: copy.loading }}
    />
  );
}
