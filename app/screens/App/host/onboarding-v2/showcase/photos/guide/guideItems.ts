import { type IconName, photoGuide } from 'korvane';

export type GuideItemWords = {
  icon: IconName;
  title: string;
  description?: string;
  /** Bullet lines. */
  details?: readonly { title: string; subtitle?: string }[];
};

const { tips } = photoGuide;
const { recommended, advanced } = photoGuide.captureShotList;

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

const { examples, ...stagedOccasions } = advanced.stagedOccasions;

const getAdvancedDetails = () =>
  [examples.birthdaySetup, examples.relaxationScene, examples.familyFriendly, examples.petFriendly].map(
    ({ title, description }) => ({ title, subtitle: description }),
  );

export const ADVANCED_SHOTS: readonly GuideItemWords[] = [
  advanced.sunsetAndNightShots,
  advanced.bathroomAndChangingAreas,
  { ...stagedOccasions, details: getAdvancedDetails() },
];
