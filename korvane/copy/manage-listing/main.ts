export const main = {
  title: 'What would you like to manage?',
  mobileTitle: 'Manage listing',
  searchPlaceholder: 'Find something to manage',
  pillItems: {
    todo: "To-do's",
    listingPage: 'Listing page',
    pricing: 'Pricing',
    calendar: 'Calendar',
    policies: 'Policies',
    checkIn: 'Check-in',
    availability: 'Availability',
  },
  boost: {
    title: {
      default: 'Get a 14-day boost',
      canBoost: 'Ready to boost your pool?',
      isBoosting: 'Your boost is now active!',
    },
    descriptionInUse: 'Enjoy 2 weeks of boosted visibility in search',
    cta: { canBoost: 'Turn on boost', stepsLeft: '{{steps}} left' },
  },
  preview: 'Preview',
  previewDropdown: {
    changeListing: 'Change listing',
    addListing: 'Add new listing',
    changeStatus: 'Change status',
  },
} as const;
