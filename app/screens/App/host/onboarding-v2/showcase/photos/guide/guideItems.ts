/*
 * Gathers the photo guide's texts into lists of items and adapts their wording to the kind of
 * space. The lists are built once, as the module loads, with the wording for pools. The listing
 * type comes in only at render time, when each text goes through wordFor.
 */
import { type IconName, photoGuide } from 'korvane';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingType } from '@/core/enums/listing';
import { isPool } from '@/domain/listing-onboarding/isPool';

export type GuideItemWords = {
  icon: IconName;
  title: string;
  description?: string;
  /** Bullet lines. */
  details?: readonly { title: string; subtitle?: string }[];
};

const { tips } = photoGuide;
const { recommended, advanced } = photoGuide.captureShotList;

/**
 * These texts come without icons, so each gets one here. The first tip uses its description as its
 * title, and so has no second line.
 */
export const TIPS: readonly GuideItemWords[] = [
  { icon: 'device-mobile-camera', title: tips.horizontal.description },
  { icon: 'person-slash', ...tips.noPets },
  { icon: 'sun2', ...tips.sunny },
  { icon: 'lightbulb-filament', ...tips.lightsOn },
  { icon: 'broom', ...tips.tidyUp },
  { icon: 'flamingo', ...tips.lifestyleProps },
];

export const RECOMMENDED_SHOTS: readonly GuideItemWords[] = [
  recommended.coverShot,
  recommended.multiplePoolAngles,
  recommended.personalityShots,
  recommended.foodAndComfortAreas,
];

/**
 * Takes the examples out, so that the spread below copies only the item's own texts. This has to
 * run before ADVANCED_SHOTS is built, because getAdvancedDetails reads examples.
 */
const { examples, ...stagedOccasions } = advanced.stagedOccasions;

export const ADVANCED_SHOTS: readonly GuideItemWords[] = [
  advanced.sunsetAndNightShots,
  advanced.bathroomAndChangingAreas,
  { ...stagedOccasions, details: getAdvancedDetails() },
];

/**
 * Turns each example into a bullet line, with its description as the subtitle.
 */
function getAdvancedDetails() {
  const { birthdaySetup, relaxationScene, familyFriendly, petFriendly } = examples;
  return [birthdaySetup, relaxationScene, familyFriendly, petFriendly].map(({ title, description }) => ({
    title,
    subtitle: description,
  }));
}

/** Texts that need rewriting for spaces without a pool. In all others, replacing a few words is enough. */
const ELSEWHERE: Readonly<Record<string, string>> = {
  [tips.lightsOn.description]: 'Lights, fire pit, speakers, etc.',
  [recommended.multiplePoolAngles.title]: 'Multiple angles',
  [recommended.multiplePoolAngles.description]:
    'Shots that will help your guest understand the size of your space, how clean it is etc.',
  [advanced.sunsetAndNightShots.description]:
    'Let your nighttime amenities shine like night lights and the fire pit.',
  [examples.familyFriendly.description]: '(neatly decorated with toys and games)',
};

/**
 * Pools keep the text as it is. Otherwise the whole text is looked up first, and wordForSpace
 * handles what isn't found. The lookup needs an exact match, so pass a text unchanged: the title
 * of multiplePoolAngles becomes 'Multiple angles', but with an added space it would miss its
 * entry.
 */
export const wordFor = (text: string, type?: ListingType) =>
  isPool(type) ? text : (ELSEWHERE[text] ?? wordForSpace(text, type));
