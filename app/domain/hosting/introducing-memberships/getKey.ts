export type IntroductionSection = 'manage-listing' | 'hosting';

/** The storage key that tells whether a host has closed the card of a section. */
export const getKey = (section: IntroductionSection, userId: string | number = 'guest') =>
  `memberships-intro-${userId}-host-${section}`;
