/**
 * Words the list of passes, with one title for a first launch and another for a host who has
 * launched before. Both banner tables use the keys `early`, `family` and `vip`, so a new kind of
 * pass needs a line in each. Only the inner `family` line has a slot to fill.
 */
export const poolPassesSelection = {
  title: 'Select a pass to launch',
  titleLaunchedAlready: 'My passes',
  priceSuffix: '/mo',
  fullPriceSuffix: '/month',
  launchCta: 'Launch pass',
  createPassCta: 'Create pass',
  unlockCta: 'Unlock pass',
  editPassCta: 'Edit',
  mobileEditPassCta: 'Make changes',
  unpausedCta: 'Unpause pass',
  bannerCopy: {
    early: 'Your mornings pass',
    family: 'Your Most Popular pass',
    vip: 'Your Highest value pass',
  },
  innerBannerCopy: {
    early: 'Your quiet, go-to morning escape',
    family: 'Perfect for {{hangsDescriptionAmount}}',
    vip: 'Your pool. On your schedule.',
  },
} as const;
