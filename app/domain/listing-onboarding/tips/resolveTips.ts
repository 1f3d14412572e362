/*
 * Picks each word of the tips banner by itself from up to three sources, so a server that gives
 * only some leaves the rest to the step's fixed words or the screen's own. Nothing is fetched
 * here: the properties come in as a list and are looked up by name.
 */
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';

/** What a step says until, or unless, the server has words for it. */
const FALLBACK_TIPS: { [screenName: string]: { expandLabel: string; tip: string } } = {
  [OnboardingScreenName.V2_AvailabilitySettings]: {
    expandLabel: 'Show tips for availability',
    tip: 'The more days your pool is open, the more bookable you become. Maximize your Vexta score with wide availability.',
  },
  [OnboardingScreenName.V2_BookingPreferences]: {
    expandLabel: 'Show tips for booking',
    tip: 'Make your booking settings flexible to attract more guests!',
  },
  [OnboardingScreenName.V2_CancellationPolicy]: {
    expandLabel: 'Show tips for cancellation',
    tip: 'Being flexible with your cancellation policies can significantly boost your earnings!',
  },
  V2GuestParking: {
    expandLabel: 'Show tips for parking',
    tip: 'Listings that include clear parking options see higher Vexta scores.',
  },
  [OnboardingScreenName.V2_GuestDemographics]: {
    expandLabel: 'Show tips for guest rules',
    tip: 'The more you can accommodate, the more you can earn!',
  },
};

type ReadProperty = { fieldName: string; label: string | null; sublabel: string | null };

export type TipsCopy = {
  expandLabel?: string;
  collapseLabel?: string;
  /** The tip itself. */
  description?: string;
  buttonLabel?: string;
};

/**
 * The words of the banner: the server's for the step, then the fixed ones above, then the screen's own.
 */
export function resolveTips(
  screenName: string | undefined,
  own: TipsCopy,
  readProperties: readonly ReadProperty[] = [],
  listingType?: ListingType,
): TipsCopy {
  const find = (name: string) => readProperties.find(({ fieldName }) => fieldName === name);
  const fallback = screenName ? FALLBACK_TIPS[screenName] : undefined;
  const assistant = find('vexta_ai');
  // Blank text counts as missing: two spaces trim to an empty string, and || then moves on to the
  // label, where ?? would stop.
  const serverTip = trimmed(assistant?.sublabel) || trimmed(assistant?.label);
  // A tip without a title gets a general label, so that the fixed label, which goes with the fixed
  // tip, does not stand over the server's words.
  const serverLabel = trimmed(find('vexta_ai_title')?.sublabel) || (serverTip && 'Show tips');

  // The screen's own collapse label holds only when there is neither a tip from the server nor a
  // fixed one; otherwise it is 'Hide'. Only the fixed tip goes through `wordForSpace`.
  return {
    expandLabel: serverLabel || fallback?.expandLabel || own.expandLabel,
    collapseLabel: (!serverTip && !fallback && own.collapseLabel) || 'Hide',
    description: serverTip || (fallback ? wordForSpace(fallback.tip, listingType) : own.description),
    buttonLabel: trimmed(find('vexta_ai_button')?.label) || own.buttonLabel,
  };
}

const trimmed = (text: string | null | undefined) => text?.trim();
