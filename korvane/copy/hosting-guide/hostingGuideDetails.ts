export const hostingGuideDetails = {
  detailsTitle: 'Small details that get you more bookings',
  detailsSubtitle: 'A few small tweaks make your listing more helpful, more appealing and easier to book.',
  detailsGuestCountTitle: 'Guest count',
  detailsGuestCountBody:
    'If more people fit comfortably, raise your guest count: room for more guests can mean more bookings.',
  detailsGuestCountCta: 'Manage guest count',
  detailsRestroomTitle: 'Restroom access',
  detailsRestroomBody:
    'Guests want to know about the restroom. Tell them where it is and how to get in, and add a few photos.',
  detailsRestroomCta: 'View restroom details',
  detailsKidsTitle: 'Allowing kids and infants',
  detailsKidsBody:
    'More than half of all bookings come from families, so welcoming kids can raise your earnings.',
  detailsKidsCta: 'View guest settings',
  detailsPetsTitle: 'Allowing pets',
  detailsPetsBody:
    'Pet owners often ask to bring the whole family. Say whether pets can swim or should stay by the pool.',
  detailsPetsCta: 'View guest settings',
  detailsWeekendTitle: 'Weekend availability',
  detailsWeekendBody: "Weekends book fast. Open as much of yours as you're comfortable with.",
  detailsWeekendCta: 'View availability settings',
  detailsParkingTitle: 'Parking details',
  detailsParkingBody: 'Tell guests where to park, how many cars fit and what to know before they arrive.',
  detailsParkingCta: 'View parking details',
  detailsAccessTitle: 'Access instructions',
  detailsAccessBody:
    "A good visit starts with clear directions. Say whether you'll greet your guests or how they check themselves in.",
  detailsAccessCta: 'View access instructions',
  detailsNext: 'Next',
  detailsBack: 'Back',
} as const;
