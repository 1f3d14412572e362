/**
 * Holds the packaged background as the number React Native gives an asset.
 */
export const storyBackground: number = require('@/assets/referrals/referral-stories-background.png');
