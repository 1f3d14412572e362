export const hostingGuideProHost = {
  proTitle: 'Advanced hosting',
  proSubtitle:
    'Once the basics are in place, a few smart upgrades bring bigger results. The strongest listings keep getting better all season long.',
  proSectionTitle: 'Take your hosting to the next level.',
  proPhotoTitle: 'Hire a professional photographer',
  proPhotoBody: 'Photos are what gets a space booked. A professional makes yours look its very best.',
  proPhotoCta: 'Learn more',
  proPromoteTitle: 'Promote your listing',
  proPromoteBody: 'Reach people who already like your space with an offer made for them.',
  proPromoteCta: 'Take me there',
  proAddonsTitle: 'Earn more with premium add-ons',
  proAddonsBody: 'Charge for extras that make the day, from fresh towels to drinks or decorations.',
  proAddonsCta: 'Take me there',
  proPartnerTitle: 'Partner with local businesses to level up add-ons',
  proPartnerBody:
    'The coffee shop, restaurant or florist around the corner can add something your guests will love.',
  proPartnerCta: 'Learn more',
  proUnlockTitle: 'Unlock Pro features like memberships & lessons',
  proUnlockBody:
    'Your first 10 bookings open the door to monthly and seasonal passes, swim lessons and ticketed experiences.',
  proUnlockCta: 'Go to Pro tab',
  proMarketingTitle: 'Get more Pro tips with the Marketing Guide',
  proMarketingTitleMobile: 'The best hosts market their pool',
  proMarketingBody: 'Our Marketing Guide is full of practical ideas from top hosts.',
  proMarketingCta: 'Visit Marketing Guide',
  proDone: 'Done',
  proBack: 'Back',
} as const;
