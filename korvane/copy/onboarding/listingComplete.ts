export const listingComplete = {
  title: 'Your listing is\ncomplete!',
  subtitle: 'Publish listing',
  description: 'Once your you publish, your listing will be available for booking. Happy earning!',
  grandOpening: {
    title: 'Grand opening discount',
    description: 'Offer a 20% discount for the first 3 bookings to get your first 5 star review quicker',
  },
  continue: 'Publish',
} as const;
